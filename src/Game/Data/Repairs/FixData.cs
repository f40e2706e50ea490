namespace Game.Data;

public sealed partial class FixData : UnitSimpleData<FixConfig>
{
    /// <summary>Whether the repair has run for this player.</summary>
    [Saved] public bool fix { get; set; }
}
