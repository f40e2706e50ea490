namespace Game.Battle;

partial class FoeSplitConfig
{
    /// <summary>One of <see cref="FoeBuffShiftType"/>.</summary>
    [Read] public string? buffShiftType { get; private set; }
}
