namespace Game.Battle;

/// <summary>Every figure that stays on a fighter while something lasts, on the hero and on a foe beside him.</summary>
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
    }

    private void On(string what, string figure, string anime = "skill1") => Step(what, () =>
    {
        shown.ForEach(static figure => figure.removeFromParent());
        shown.Clear();
        foreach (var unit in (HealthUnit[])[Fight.hero, foe])
        {
            var place = figure == "eft_book_5" ? unit.getHurtXY(unit.node) : default;
            var sa = FoeEffects.Put(figure, unit.node, place, SortingLayer.UnitEffect)!;
            sa.setAnimation(anime, true);
            shown.Add(sa);
        }
    });
}
