namespace Game.Battle;

/// <summary>
/// Every figure that stays on a fighter while something lasts, on the hero and on a foe beside him; then what flares up only once,
/// slowed down until a picture after a second shows it at its height.
/// </summary>
public sealed class AurasPreview : BattlePreview
{
    private readonly List<SkeletonAnimation> shown = [];
    private Foe foe = null!;

    public AurasPreview()
        : base(MakeChapter((0, 1)))
    {
        Step("a foe comes", () =>
        {
            var config = FoeDataHandler.Instance.configRoot.getConfig(100)!;
            foe = (Foe)Main.unitMgr.createFoe(new FoeIns { foeConfig = config, preparePos = Fight.hero.footCenter + new Vector2(4, 0) });
            foe.enterStunState(60);
        });
        On("strength", BookAura.Might);
        On("a keen eye", BookAura.Keen);
        On("light feet", BookAura.Nimble);
        On("an art", BookAura.Art);
        On("poison", "eft_book_5", "book1");
        On("slowness", "eft_skill_18", "book1");
        On("healing", "eft_skill_23");
        On("the golden bell", "eft_skill_45");
        On("a shield of water", "eft_skill_58", "skill2");
        On("marks of charge", "eft_skill_57");
        On("rage", "eft_skill_69");
        On("chains", "eft_skill_39", "hold");
        On("the charms are torn off", "eft_skill_81");
        On("a stance", "eft_skill_101", "skill1-2");
        On("a ritual", "eft_skill_89");
        On("luck", "eft_skill_102");
        On("marks are told to explode", "eft_skill_9", speed: 0.14f);
        On("marks explode", "eft_impact_3", "impact1", 0.42f, overHead: true);
        On("each of them", "eft_impact_3", "impact2", 0.08f, overHead: true);
        On("two cuts cross", "eft_skill_99", speed: 0.14f, overHead: true);
        On("a heavy blow on the ground", "eft_skill_67", speed: 0.2f, layer: SortingLayer.GroundEffect);
        On("rage begins", "eft_skill_69", "skill2", 0.16f, layer: SortingLayer.GroundEffect);
        On("the hero starts over", "eft_hero_2", "up2");
    }

    private void On(
        string what, string figure, string anime = "skill1", float speed = 1, bool overHead = false,
        string layer = SortingLayer.UnitEffect) => Step(what, () =>
    {
        shown.ForEach(static figure => figure.removeFromParent());
        shown.Clear();
        foreach (var unit in (HealthUnit[])[Fight.hero, foe])
        {
            var place = overHead ? unit.getHeadXY(unit.node, new Vector2(0, 0.8f))
                : figure == "eft_book_5" ? unit.getHurtXY(unit.node) : default;
            var sa = FoeEffects.Put(figure, unit.node, place, layer)!;
            sa.setAnimation(anime, true);
            sa.timeScale = speed;
            shown.Add(sa);
        }
    });
}
