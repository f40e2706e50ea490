namespace Game.Battle;

/// <summary>A unit from which the place of an entrance may be counted.</summary>
public sealed partial class FoePrepareBaseConfig : NSConfigObject
{
    /// <summary>One of <see cref="FoePrepareBaseType"/>.</summary>
    [Read] public string? target { get; private set; }

    [Read] public int property { get; private set; }

    /// <summary>Index of the entrance's <see cref="FoePrepareConfig.point"/> that goes with this unit.</summary>
    [Read] public int point { get; private set; }
}
