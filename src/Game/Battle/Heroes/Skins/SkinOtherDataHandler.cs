namespace Game.Battle;

/// <summary>Sounds and damage factors of single strikes, by skin.</summary>
public sealed class SkinOtherDataHandler : SimpleConfigHandler<SkinOtherConfigRoot, SkinOtherDataHandler>
{
    public override string module => "skinOther";
}

public sealed class SkinOtherConfigRoot : SimpleConfigRoot<SkinOtherConfig>;
