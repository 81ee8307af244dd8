# Materials that look grown, baked or handmade, as their colour, gloss and relief each follow a noise of their own.
from shapes import *

class Surface:
    """Builds the material `m` from noise. Methods such as `noise` and `height` return a value for each point of the
    surface, which `color`, `rough`, `bump` and `displace` apply to the material."""

    def __init__(self, name, rough=0.6, color=None, glow=None):
        """`glow`: how far red, green and blue light penetrates the surface, as in rice, cream and tomatoes."""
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
        """Sets a socket to a colour code, a number or the output of another node."""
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
        """Returns 0 in the cracks of a dry crust, and more between them."""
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
        """Returns the distance from the z axis."""
        flat = self.node("ShaderNodeVectorMath", operation="MULTIPLY")
        far = self.node("ShaderNodeVectorMath", operation="LENGTH")
        self.use(self.place, flat.inputs[0])
        self.use((1, 1, 0), flat.inputs[1])
        self.link(flat.outputs[0], far.inputs[0])
        return far.outputs["Value"]

    def photo(self, file, size, at=(0, 0), turn=0.0):
        """Returns the colours of a photograph that is projected from above. `at` is its point at the object's origin,
        in fractions of the photograph."""
        n, place = self.node("ShaderNodeTexImage", extension="EXTEND"), self.node("ShaderNodeMapping")
        n.image = bpy.data.images.load(file)
        place.inputs["Scale"].default_value = (1 / size[0], 1 / size[1], 1)
        place.inputs["Location"].default_value = (*at, 0)
        place.inputs["Rotation"].default_value = (0, 0, turn)
        self.link(self.place, place.inputs[0])
        self.link(place.outputs[0], n.inputs[0])
        return n.outputs[0]

    def step(self, value, low, high, a=0.0, b=1.0):
        """Goes smoothly from `a` to `b` while the value goes from `low` to `high`."""
        n = self.node("ShaderNodeMapRange", interpolation_type="SMOOTHSTEP")
        for i, x in enumerate((value, low, high, a, b)):
            self.use(x, n.inputs[i])
        return n.outputs[0]

    def sum(self, *shares):
        """Returns the weighted sum of values: sum((value, 0.7), (other, 0.3))."""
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
        """Returns patches of two colours that blend into each other."""
        return self.mix(self.step(self.noise(scale, **more), low, high), a, b)

    # ---- the material's properties ----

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
        """Moves the surface itself, which needs a shape with a dense mesh."""
        n = self.node("ShaderNodeDisplacement")
        n.inputs["Scale"].default_value = depth
        self.link(value, n.inputs["Height"])
        self.link(n.outputs[0], self.nodes["Material Output"].inputs["Displacement"])
        self.m.cycles.displacement_method = "BOTH"
        return self
