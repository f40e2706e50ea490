namespace Game.Battle;

/// <summary>How far the filling of open stages has come.</summary>
public sealed class ChapterStageCountObject
{
    /// <summary>The stage that was asked for, from 0.</summary>
    public int currentWave { get; init; }

    /// <summary>The first stage of the part that is being filled, from 0.</summary>
    public int waveIndex { get; set; }

    public int displayWave => currentWave + 1;
}
