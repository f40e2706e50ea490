namespace Game.Battle;

/// <summary>
/// The spark of a hit. It tells at a glance who was hit: only the hero's side shows red. His own hits differ by weapon category. Variants take turns.
/// </summary>
public class UnitHurtSkill : UnitEffectSkill
{
    private const string Wound = "eft_impact_1";
    private const string Edge = "eft_impact_2";
    private const string Blow = "eft_impact_20";
    private const string Staff = "eft_impact_21";
    private const string Launched = "impact2";

    /// <summary>The sparks' scale. It is reduced so that a unit under many hits stays visible.</summary>
    private const float Size = 0.8f;

    private static readonly string[] Impacts2 = ["impact1", "impact2"];
    private static readonly string[] Impacts3 = ["impact1", "impact2", "impact3"];
    private static readonly string[] Impacts4 = ["impact1", "impact2", "impact3", "impact4"];

    private static readonly Dictionary<string, string[]> Impacts = new()
    {
        [Wound] = Impacts3,
        [Blow] = Impacts3,
        [Staff] = Impacts3,
        ["eft_impact_10"] = Impacts4,
        ["eft_impact_11"] = Impacts4,
    };

    /// <summary>Skins with sparks of their own.</summary>
    private static readonly Dictionary<string, string> HeroImpactBySaName = new()
    {
        ["hero27"] = "eft_impact_11",
        ["hero28"] = "eft_impact_8",
        ["hero29"] = "eft_impact_9",
        ["hero30"] = "eft_impact_10",
    };

    public UnitHurtParameters hurtParameters { get; private set; } = null!;

    private bool isCrowdedOut;

    public override bool loop => false;

    public override bool follow => false;

    public override bool containEffect => hurtParameters.triggerEffect && !isCrowdedOut;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        hurtParameters = (UnitHurtParameters)parameters!["parameters"]!;
    }

    public override void startWithEffect()
    {
        isCrowdedOut = hurtParameters.triggerEffect && !battleObject.sparks.Ask(ImpactKey(), unit.bodyCenter);
        base.startWithEffect();
        if (unit.group == UnitGroup.Foe)
            unit.sa?.state.Flash();
        else
            sa?.zLayer = SortingLayer.Bullet; // the hero covers all effects of units, and his wound would be hidden
    }

    public override void getEffectConfig()
    {
        effectScale = Size;
        effectKey = ImpactKey();
        if (hurtParameters.isHurtType(UnitHurtType.Hitfly))
        {
            effectAni = Launched;
            return;
        }

        var looks = Impacts.GetValueOrDefault(effectKey, Impacts2);
        effectAni = looks[unit.otherData.hurtImpactIndex++ % looks.Length];
    }

    public override void onPositionChanged() =>
        effectNode!.xy = unit.getBodyOffsetXY(parentNode, new Vector2(0, unit.node.size.Y / 2)) + unit.SeenAside;

    private string ImpactKey()
    {
        if (unit.group == UnitGroup.Hero)
            return Wound;
        if (hurtParameters.sourceUnit is not Hero hero)
            return Blow;

        return hero.getHurtImpactAnime()
            ?? HeroImpactBySaName.GetValueOrDefault(hero.heroNode.saName ?? "")
            ?? (hero.hasWeapon(WeaponCategory.Blade) || hero.hasWeapon(WeaponCategory.Sword) ? Edge
                : hero.hasWeapon(WeaponCategory.Stick) ? Staff : Blow);
    }
}
