namespace Game.Battle;

/// <summary>The module "battleProperty".</summary>
public sealed class BattlePropertyDataHandler : SimpleConfigHandler<BattlePropertyConfigRoot, BattlePropertyDataHandler>
{
    public override string module => "battleProperty";

    protected override void OnInit()
    {
        base.OnInit();
        configRoot = new BattlePropertyConfigRoot(); // asked by every unit, also in a test without files
    }
}
