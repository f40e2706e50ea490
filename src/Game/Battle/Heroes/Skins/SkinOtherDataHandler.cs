namespace Game.Battle;

/// <summary>Sounds and strengths of single strikes, by what the hero wears.</summary>
public sealed class SkinOtherDataHandler : SimpleConfigHandler<SkinOtherConfigRoot, SkinOtherDataHandler>
{
    public override string module => "skinOther";
}
