"""Extracts the files of a Qt resource file: python3 unpack.py details.rcc folder"""
import os
import struct
import sys
import zlib

FOLDER, COMPRESSED = 2, 1
source, target = sys.argv[1:]
data = open(source, "rb").read()
version, tree, files, names = struct.unpack(">IIII", data[4:20])
entry_size = 22 if version >= 2 else 14

def unpack(entry, folder):
    at = tree + entry * entry_size
    name_at, flags = struct.unpack(">IH", data[at : at + 6])
    name_at += names
    length = struct.unpack(">H", data[name_at : name_at + 2])[0]
    name = data[name_at + 6 : name_at + 6 + 2 * length].decode("utf-16-be") if entry else ""
    path = os.path.join(folder, name)
    if flags & FOLDER:
        os.makedirs(path, exist_ok=True)
        count, first = struct.unpack(">II", data[at + 6 : at + 14])
        for child in range(first, first + count):
            unpack(child, path)
        return
    file_at = files + struct.unpack(">I", data[at + 10 : at + 14])[0]
    size = struct.unpack(">I", data[file_at : file_at + 4])[0]
    content = data[file_at + 4 : file_at + 4 + size]
    with open(path, "wb") as file:
        file.write(zlib.decompress(content[4:]) if flags & COMPRESSED else content)

unpack(0, target)
