namespace Game.Battle;

/// <summary>The place of a chapter's stages, from a certain stage on. The id is the number of its set of pictures.</summary>
public sealed partial class ChapterBgConfig : NSConfigObject
{
    private const int DefaultPictures = 2;

    /// <summary>For stages without a place of their own.</summary>
    public static ChapterBgConfig DefaultBg { get; } = new() { id = DefaultPictures };

    /// <summary>The first stage in this place.</summary>
    [Read] public int startWave { get; private set; }

    /// <summary>Shown when the hero arrives.</summary>
    [Read] public string name { get; private set; } = "";

    /// <summary>
    /// A skeleton with the moving parts of the place, if any; then its animations in the distance, on the ground and in front.
    /// </summary>
    [Read] public string sa { get; private set; } = "";

    [Read] public string bgAni { get; private set; } = "";

    [Read] public string groundAni { get; private set; } = "";

    [Read] public string effectAni { get; private set; } = "";

    /// <summary>The music of the fights in this place. By default, any piece of battle music.</summary>
    [Read] public string music { get; private set; } = CommonDefine.BattleBGM;

    public ChapterBgType type => sa.Length == 0 ? ChapterBgType.Sprite : id != 0 ? ChapterBgType.Both : ChapterBgType.Skeleton;
}
