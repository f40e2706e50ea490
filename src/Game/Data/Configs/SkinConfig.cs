namespace Game.Data.Configs;

partial class SkinConfig
{
    /// <summary>How large the hero is in it.</summary>
    // TODO: hero - what he wears
    public UnitOtherConfig? other { get; set; }
}
