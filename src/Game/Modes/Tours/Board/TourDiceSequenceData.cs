namespace Game.Modes;

/// <summary>The player's position in the predetermined rolls.</summary>
public sealed partial class TourDiceSequenceData : UnitSimpleData<TourDiceSequenceConfig>
{
    public const int Over = -1;

    [Saved("i")] public int index { get; private set; }

    /// <summary>Returns the next result.</summary>
    public int getCurId() => index < config.list.Count ? config.list[index++] : Over;
}
