namespace Game.Battle;

/// <summary>Where the stages of a chapter take place from a certain one on. Its id is the number of its set of pictures.</summary>
public sealed class ChapterBgConfig : NSConfigObject
{
    private const int DefaultPictures = 2;

    /// <summary>For stages without a place of their own.</summary>
    public static ChapterBgConfig DefaultBg { get; } = new() { id = DefaultPictures };

    /// <summary>The first stage it counts for.</summary>
    public int startWave { get; private set; }

    /// <summary>Shown when the hero arrives.</summary>
    public string name { get; private set; } = "";

    /// <summary>The figure that moves in it, if any, and what it plays in the distance, on the ground and in front.</summary>
    public string sa { get; private set; } = "";

    public string bgAni { get; private set; } = "";

    public string groundAni { get; private set; } = "";

    public string effectAni { get; private set; } = "";

    /// <summary>What is played to its fights; any piece of battle music unless it names one.</summary>
    public string music { get; private set; } = CommonDefine.BattleBGM;

    public ChapterBgType type => sa.Length == 0 ? ChapterBgType.Sprite : id != 0 ? ChapterBgType.Both : ChapterBgType.Skeleton;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        startWave = parameters.intValue("startWave");
        name = parameters.stringValue("name", "")!;
        sa = parameters.stringValue("sa", "")!;
        bgAni = parameters.stringValue("bgAni", "")!;
        groundAni = parameters.stringValue("groundAni", "")!;
        effectAni = parameters.stringValue("effectAni", "")!;
        music = parameters.stringValue("music", CommonDefine.BattleBGM)!;
    }
}
