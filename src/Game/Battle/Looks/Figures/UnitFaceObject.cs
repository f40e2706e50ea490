namespace Game.Battle;

/// <summary>The sides that a type of figure has.</summary>
public sealed class UnitFaceObject
{
    private static readonly int[] AllFaces =
    [
        UnitFace.Right, UnitFace.Down, UnitFace.Up, UnitFace.RightDown, UnitFace.RightUp, UnitFace.Left, UnitFace.LeftDown, UnitFace.LeftUp,
    ];

    private static readonly float[] AllRadians =
        [0, -FC.PI_2, FC.PI_2, -FC.PI_4, FC.PI_4, -FC.PI, -FC.PIX3_4, FC.PIX3_4];

    /// <summary>The objects by <see cref="UnitFaceType"/>.</summary>
    public static readonly Dictionary<UnitFaceType, UnitFaceObject> FaceObjs = new()
    {
        [UnitFaceType.none] = All([UnitFacePrefix.None, UnitFacePrefix.None, UnitFacePrefix.None, UnitFacePrefix.None, UnitFacePrefix.None, UnitFacePrefix.None, UnitFacePrefix.None, UnitFacePrefix.None]),
        [UnitFaceType.hero8old] = All([UnitFacePrefix.Right, UnitFacePrefix.Down, UnitFacePrefix.Up, UnitFacePrefix.RightDown, UnitFacePrefix.RightUp, UnitFacePrefix.Right, UnitFacePrefix.RightDown, UnitFacePrefix.RightUp]),
        [UnitFaceType.hero8face] = All([UnitFacePrefix.Up, UnitFacePrefix.Right, UnitFacePrefix.Down, UnitFacePrefix.RightDown, UnitFacePrefix.RightUp, UnitFacePrefix.Up, UnitFacePrefix.RightDown, UnitFacePrefix.RightUp]),
        [UnitFaceType.foe4old] = All([UnitFacePrefix.Right, UnitFacePrefix.Down, UnitFacePrefix.Up, UnitFacePrefix.Right, UnitFacePrefix.Right, UnitFacePrefix.Right, UnitFacePrefix.Right, UnitFacePrefix.Right]),
        [UnitFaceType.foe4face] = All([UnitFacePrefix.Up, UnitFacePrefix.Right, UnitFacePrefix.Down, UnitFacePrefix.Up, UnitFacePrefix.Up, UnitFacePrefix.Up, UnitFacePrefix.Up, UnitFacePrefix.Up]),
        [UnitFaceType.foe2face] = new UnitFaceObject(FC.PI_2, [UnitFace.Down, UnitFace.Up], [-FC.PI_2, FC.PI_2], [UnitFacePrefix.Right, UnitFacePrefix.Down]),
    };

    private UnitFaceObject(float halfFaceRange, int[] faces, float[] radians, UnitFacePrefix[] prefixes)
    {
        this.halfFaceRange = halfFaceRange;
        this.faces = faces;
        this.radians = radians;
        for (var i = 0; i < faces.Length; i++)
            faceObjs[faces[i]] = new UnitFaceAnimeObject(prefixes[i], faces[i] >= UnitFace.Left ? -1 : 1);
    }

    /// <summary>The angle in radians that a side covers, to each side of its middle.</summary>
    public float halfFaceRange { get; }

    /// <summary>
    /// The sides: consecutive numbers of <see cref="UnitFace"/>. On the border between two, the first one is used.
    /// </summary>
    public int[] faces { get; }

    /// <summary>The middle of each side, in radians.</summary>
    public float[] radians { get; }

    /// <summary>How each side is shown, by <see cref="UnitFace"/>.</summary>
    public Dictionary<int, UnitFaceAnimeObject> faceObjs { get; } = [];

    private static UnitFaceObject All(UnitFacePrefix[] prefixes) => new(FC.PI_8, AllFaces, AllRadians, prefixes);
}
