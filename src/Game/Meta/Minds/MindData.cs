namespace Game.Meta;

/// <summary>How well the player has mastered one of the inner arts.</summary>
// TODO: minds
public partial class MindData
{
    public MindConfig config { get; set; } = new();

    /// <summary>What it gives at most at its level; 0 without a limit of its own.</summary>
    public float max { get; set; }
}

// TODO: minds
public partial class MindConfig : NSConfigObject
{
    public float amin { get; private set; }

    public float amax { get; private set; }
}
