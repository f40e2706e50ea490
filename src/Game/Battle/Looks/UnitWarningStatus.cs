namespace Game.Battle;

public enum UnitWarningStatus
{
    None,

    /// <summary>Aims.</summary>
    Prepare,

    /// <summary>Fills.</summary>
    Stay,

    /// <summary>Is full: here comes the blow.</summary>
    Over,
}
