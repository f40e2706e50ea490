namespace Game.Battle;

public enum UnitWarningStatus
{
    None,

    /// <summary>The mark aims.</summary>
    Prepare,

    /// <summary>The bar fills.</summary>
    Stay,

    /// <summary>The bar is full, and the strike comes.</summary>
    Over,
}
