namespace Game.Battle;

/// <summary>Settings that all skills have which answer with a row of shots.</summary>
public abstract partial class FoeVolleyCounterConfig : NSConfigObject
{
    /// <summary>Seconds between two shots.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>Number of shots in a row.</summary>
    [Read] public int count { get; private set; }

    /// <summary>Number of hits that bring one row.</summary>
    [Read] public int triggerCount { get; private set; }

    [Read] public double attackRate { get; private set; } = 1;
}
