# Surfaces that look grown, baked or thrown by hand: colour, shine and form each follow their own noise.
from shapes import *

class Surface:
    """A material put together from noises. What it measures is called a value; `color`, `rough`, `bump` and
    `displace` use it, and `m` is the material for a shape."""

    def __init__(self, name, rough=0.6, color=None, glow=None):
        """`glow`: how far light goes into it, for red, green and blue, as it does in rice, cream and tomatoes."""
        self.m = mat(name, (1, 1, 1), rough)
        self.nodes, self.link = self.m.node_tree.nodes, self.m.node_tree.links.new
        self.inputs = self.nodes["Principled BSDF"].inputs
        self.place = self.node("ShaderNodeTexCoord").outputs["Object"]
        if glow:
            self.inputs["Subsurface"].default_value = 0.25
            self.inputs["Subsurface Radius"].default_value = glow
        if color:
            self.color(color)

    def node(self, kind, **settings):
        n = self.nodes.new(kind)
        for name, value in settings.items():
            setattr(n, name, value)
        return n

    def use(self, value, socket):
        """A colour's code, a number or another node's value goes into a socket."""
        if isinstance(value, str):
            socket.default_value = lin(rgb(value))
        elif isinstance(value, (int, float, tuple)):
            socket.default_value = value
        else:
            self.link(value, socket)

    # ---- values ----

    def noise(self, scale, detail=6, stretch=(1, 1, 1), rough=0.55, twist=0.0):
        n, at = self.node("ShaderNodeTexNoise"), self.node("ShaderNodeMapping")
        for name, value in (("Scale", scale), ("Detail", detail), ("Roughness", rough), ("Distortion", twist)):
            n.inputs[name].default_value = value
        at.inputs["Scale"].default_value = stretch
        self.link(self.place, at.inputs[0])
        self.link(at.outputs[0], n.inputs["Vector"])
        return n.outputs[0]

    def cracks(self, scale, warp):
        """0 in the cracks of a dry crust, more between them."""
        n, bend = self.node("ShaderNodeTexVoronoi", feature="DISTANCE_TO_EDGE"), self.node("ShaderNodeTexNoise")
        n.inputs["Scale"].default_value, bend.inputs["Scale"].default_value = scale, scale * 0.7
        at = self.node("ShaderNodeVectorMath", operation="MULTIPLY_ADD")
        for i, value in enumerate((bend.outputs["Color"], (warp,) * 3, self.place)):
            self.use(value, at.inputs[i])
        self.link(at.outputs[0], n.inputs["Vector"])
        return n.outputs["Distance"]

    def height(self):
        n = self.node("ShaderNodeSeparateXYZ")
        self.link(self.place, n.inputs[0])
        return n.outputs[2]

    def reach(self):
        """How far from the upright axis."""
        flat = self.node("ShaderNodeVectorMath", operation="MULTIPLY")
        far = self.node("ShaderNodeVectorMath", operation="LENGTH")
        self.use(self.place, flat.inputs[0])
        self.use((1, 1, 0), flat.inputs[1])
        self.link(flat.outputs[0], far.inputs[0])
        return far.outputs["Value"]

    def photo(self, file, size, at=(0, 0), turn=0.0):
        """The colours of a photograph, laid flat; `at`: its point under the middle, in shares of the photograph."""
        n, place = self.node("ShaderNodeTexImage", extension="EXTEND"), self.node("ShaderNodeMapping")
        n.image = bpy.data.images.load(file)
        place.inputs["Scale"].default_value = (1 / size[0], 1 / size[1], 1)
        place.inputs["Location"].default_value = (*at, 0)
        place.inputs["Rotation"].default_value = (0, 0, turn)
        self.link(self.place, place.inputs[0])
        self.link(place.outputs[0], n.inputs[0])
        return n.outputs[0]

    def step(self, value, low, high, a=0.0, b=1.0):
        """From a to b while the value goes from low to high."""
        n = self.node("ShaderNodeMapRange", interpolation_type="SMOOTHSTEP")
        for i, x in enumerate((value, low, high, a, b)):
            self.use(x, n.inputs[i])
        return n.outputs[0]

    def sum(self, *shares):
        """Values by their weight: (value, 0.7), (other, 0.3)."""
        total = 0.0
        for value, weight in shares:
            n = self.node("ShaderNodeMath", operation="MULTIPLY_ADD")
            for i, x in enumerate((value, weight, total)):
                self.use(x, n.inputs[i])
            total = n.outputs[0]
        return total

    def mix(self, share, a, b, how="MIX"):
        n = self.node("ShaderNodeMixRGB", blend_type=how)
        for i, x in enumerate((share, a, b)):
            self.use(x, n.inputs[i])
        return n.outputs[0]

    def patches(self, a, b, scale, low=0.36, high=0.64, **more):
        """Two colours that run into each other."""
        return self.mix(self.step(self.noise(scale, **more), low, high), a, b)

    # ---- what they do ----

    def color(self, value):
        self.use(value, self.inputs["Base Color"])
        self.use(value, self.inputs["Subsurface Color"])
        return self

    def rough(self, value):
        self.use(value, self.inputs["Roughness"])
        return self

    def bump(self, value, depth):
        n = self.node("ShaderNodeBump")
        n.inputs["Distance"].default_value = depth
        self.link(value, n.inputs["Height"])
        self.link(n.outputs[0], self.inputs["Normal"])
        return self

    def displace(self, value, depth):
        """Moves the surface itself: for shapes with a dense net."""
        n = self.node("ShaderNodeDisplacement")
        n.inputs["Scale"].default_value = depth
        self.link(value, n.inputs["Height"])
        self.link(n.outputs[0], self.nodes["Material Output"].inputs["Displacement"])
        self.m.cycles.displacement_method = "BOTH"
        return self
