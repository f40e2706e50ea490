/*
 * Draws a texture as a mesh of separate cells, each with four corners of its own. updateTexture
 * lays out a template cell, and setGridWidthAndHeight copies it into a set of originals and a set
 * of working cells. The setters change working cells and mark the grid as dirty, while the reset
 * methods copy values back from the originals. lateUpdate writes the working cells into the mesh,
 * but only when the dirty flag is set, and then clears it.
 */
namespace Game.UI;

/// <summary>
/// A texture on a grid whose cells can be moved, tinted and given other texture coordinates, for pictures that bend. Set
/// its size before its cells, which are numbered row by row from the lower left.
/// </summary>
public class CCSpriteGridNode : CCPicture
{
    private readonly Mesh _mesh = new();
    private MeshRenderer _renderer = null!;
    private HeldTexture held;
    /// <summary>
    /// In pixels, and zero without a texture; setTextureCoordinate divides by it.
    /// </summary>
    private Vector2 _textureSize;

    // The cells in their original form, and whether each has been changed.
    private CCSpriteVertexes[]? _originalVertex;
    /// <summary>
    /// Both arrays run parallel to the cells and are empty as long as there are none.
    /// </summary>
    private bool[] _gridIsEdge = [];
    private bool[] _gridIsLocked = [];

    /// <summary>The whole texture as one cell; new cells take its colours.</summary>
    public CCSpriteVertexes vertexes { get; } = new();

    /// <summary>The cells as they are drawn.</summary>
    public CCSpriteVertexes[]? vertex { get; private set; }

    public uint gridWidth { get; private set; } = 1;

    public uint gridHeight { get; private set; } = 1;

    public uint gridCount { get; private set; }

    public bool dirty { get; private set; }

    public static CCSpriteGridNode gridNode() => node<CCSpriteGridNode>("GridNode");

    public static CCSpriteGridNode gridNode(string? frameName, string? bundleName = null) =>
        gridNode<CCSpriteGridNode>(frameName, bundleName);

    public static T gridNode<T>(string? frameName, string? bundleName) where T : CCSpriteGridNode, new()
    {
        var made = node<T>("GridNode");
        // Set before the frame name, so that it is in place when updateTexture looks up the two
        // together.
        made.bundleName = bundleName;
        made.frameName = frameName;
        return made;
    }

    public override void updateTexture()
    {
        // Overwrites any size set earlier, so the size for the cells has to be set after this.
        size = default;
        if (frameName == null)
            return;

        var texture = held.Take(frameName, bundleName);
        _renderer.Texture = texture;
        _textureSize = texture == null ? default : new Vector2(texture.Width, texture.Height);
        // The template starts at (0, 0) and is as large as the texture in pixels, whatever the
        // size of the node.
        Lay(vertexes, default, _textureSize);
        (vertexes.bl.texCoord1, vertexes.br.texCoord1) = (new Vector2(0, 0), new Vector2(1, 0));
        (vertexes.tl.texCoord1, vertexes.tr.texCoord1) = (new Vector2(0, 1), new Vector2(1, 1));
        Tint(vertexes, Color.Clear);
    }

    /// <summary>Creates the cells. A grid of a single cell has none.</summary>
    public void setGridWidthAndHeight(uint width, uint height)
    {
        cleanUp();
        (gridWidth, gridHeight) = (width, height);
        // True for 1 by 1 (1 | 1 = 1) but not for 1 by 2 (1 | 2 = 3). The old cells are already
        // gone by then.
        if ((width | height) <= 1)
            return;

        gridCount = width * height;
        _originalVertex = new CCSpriteVertexes[gridCount];
        vertex = new CCSpriteVertexes[gridCount];
        _gridIsEdge = new bool[gridCount];
        _gridIsLocked = new bool[gridCount];
        // Must run before resetGrid: it fills the originals and sets the dirty flag, without which
        // resetGrid returns early and leaves the working cells null.
        createGrid();
        resetGrid();
    }

    public void createGrid()
    {
        for (uint row = 0, index = 0; row < gridHeight; row++)
        {
            for (uint column = 0; column < gridWidth; column++, index++)
            {
                createSpriteGridVertexs((int)index, column, row);
                // In a grid of 4 by 3, only cells 5 and 6 are not on the edge.
                _gridIsEdge[index] = row == 0 || column == 0 || row == gridHeight - 1 || column == gridWidth - 1;
                _gridIsLocked[index] = false;
            }
        }

        markAsDirty();
    }

    public void createSpriteGridVertexs(int index, uint column, uint row)
    {
        // Colours and texture coordinates come along with the copy; only the positions are worked
        // out anew.
        var cell = (CCSpriteVertexes)vertexes.copy();
        var corner = new Vector2(vertexes.bl.position.X, vertexes.bl.position.Y);
        // A size of 200 by 100 on a grid of 4 by 2 gives cells of 50 by 50, so column 3 of row 1
        // starts at (150, 50) from the template's corner.
        Lay(cell, corner + new Vector2(column, row) * CellSize, CellSize);
        _originalVertex![index] = cell;
    }

    /// <summary>Resets all changed cells.</summary>
    public void resetGrid()
    {
        if (!dirty || vertex == null)
            return;

        dirty = false;
        // Copies, so that later changes to a working cell don't reach its original.
        for (var i = 0; i < vertex.Length; i++)
            vertex[i] = (CCSpriteVertexes)_originalVertex![i].copy();
    }

    // A locked cell can't be changed, but it can be reset.
    public void setVertex(int index, Vector2 position)
    {
        if (_gridIsLocked[index])
            return;

        // The position is that of the cell's lower left corner in the node's space; the other
        // corners follow at the regular cell size. The index must be below gridCount.
        Lay(vertex![index], position, CellSize);
        markAsDirty();
    }

    /// <param name="coordinate">Position of the lower left corner on the texture, in pixels.</param>
    public void setTextureCoordinate(int index, Vector2 coordinate)
    {
        if (_gridIsLocked[index])
            return;

        // Turns pixels into fractions: 64 on a texture 256 wide gives 0.25.
        vertex![index].bl.texCoord1 = coordinate / _textureSize;
        markAsDirty();
    }

    public void setColor(int index, Color color)
    {
        if (_gridIsLocked[index])
            return;

        Tint(vertex![index], color);
        markAsDirty();
    }

    public void resetVertex(int index) => Reset(index, static (corner, original) => corner.position = original.position);

    public void resetTextureCoordinate(int index) => Reset(index, static (corner, original) => corner.texCoord1 = original.texCoord1);

    public void resetColor(int index) => Reset(index, static (corner, original) => corner.color = original.color);

    public bool isEdge(int index) => _gridIsEdge[index];

    public void toLock(int index) => _gridIsLocked[index] = true;

    public void unLock(int index) => _gridIsLocked[index] = false;

    public bool isLocked(int index) => _gridIsLocked[index];

    public void markAsDirty() => dirty = true;

    /// <summary>
    /// Drops the cells but keeps gridWidth and gridHeight. Until a new grid is set, no index is
    /// valid for the methods that take one.
    /// </summary>
    public void cleanUp()
    {
        vertex = _originalVertex = null;
        _gridIsEdge = _gridIsLocked = [];
        gridCount = 0;
    }

    public override void onDestroy()
    {
        base.onDestroy();
        held.LetGo();
    }

    public override void handleColorChanged()
    {
        // Only the template takes the node's colour, for cells created later; existing ones keep
        // theirs.
        Tint(vertexes, displayColor);
        markAsDirty();
    }

    public override void lateUpdate(float dt)
    {
        if (!dirty || vertex == null)
            return;

        dirty = false;
        // Each cell needs four vertices and six triangle indexes, as neighbours share no corners
        // and can be moved apart.
        _mesh.Resize(vertex.Length * 4, vertex.Length * 6);
        for (var i = 0; i < vertex.Length; i++)
        {
            var at = i * 4;
            foreach (var corner in vertex[i].Corners)
            {
                _mesh.Positions[at] = new Vector2(corner.position.X, corner.position.Y);
                _mesh.TextureCoordinates[at] = corner.texCoord1;
                _mesh.Colors[at++] = corner.color;
            }

            // The pattern is shared with CCNodeColor and relies on the order of Corners: bottom
            // left, top left, top right, bottom right. The indexes are ushort, so 16384 cells
            // (65536 / 4) are the most that can be addressed.
            for (var index = 0; index < 6; index++)
                _mesh.Triangles[i * 6 + index] = (ushort)(i * 4 + CCNodeColor.TRIANGLES[index]);
        }
    }

    protected override void OnCreated()
    {
        initialize();
        render = _renderer = go.Add<MeshRenderer>();
        // The renderer is given this one mesh here, and lateUpdate only refills it.
        _renderer.Mesh = _mesh;
    }

    /// <summary>
    /// Worked out from the current size at each use: a later change of size leaves existing cells
    /// where they are, but counts for the next setVertex.
    /// </summary>
    private Vector2 CellSize => size / new Vector2(gridWidth, gridHeight);

    private static void Lay(CCSpriteVertexes cell, Vector2 at, Vector2 room)
    {
        cell.bl.position = new Vector4(at.X, at.Y, 0, 1);
        cell.br.position = new Vector4(at.X + room.X, at.Y, 0, 1);
        cell.tr.position = new Vector4(at.X + room.X, at.Y + room.Y, 0, 1);
        cell.tl.position = new Vector4(at.X, at.Y + room.Y, 0, 1);
    }

    private static void Tint(CCSpriteVertexes cell, Color color) =>
        cell.bl.color = cell.br.color = cell.tr.color = cell.tl.color = color;

    private void Reset(int index, Action<CCVertex, CCVertex> part)
    {
        // Corners makes a new array each time, but with the cell's own corner objects in a fixed
        // order, so the pairs match and assigning to them changes the cell.
        foreach (var (corner, original) in vertex![index].Corners.Zip(_originalVertex![index].Corners))
            part(corner, original);
    }
}
