/*
 * Builds a sequence of preview steps in the constructor, each a name and an action. The first
 * action creates the foe; those made by On then put one figure on both the hero and the foe, and
 * those made by Beside put a row of figures near the hero. Both begin with Clear, so a step shows
 * only its own figures, and both end in Show, which records each figure in the shared list that
 * the next Clear empties.
 */
namespace Game.Battle;

/// <summary>
/// Every figure that stays on a fighter while something lasts, on the hero and on a foe beside him; then what flares up only once,
/// slowed down until a picture after a second shows it at its height.
/// </summary>
public sealed class AurasPreview : BattlePreview
{
    /// <summary>
    /// Holds what the current step has put on the field. A figure that is attached without Show
    /// isn't in here, and Clear would leave it standing.
    /// </summary>
    private readonly List<SkeletonAnimation> shown = [];
    /// <summary>
    /// Set by the first step's action, not by the constructor. The actions of On read it when they
    /// run, so that step has to come before them.
    /// </summary>
    private Foe foe = null!;

    public AurasPreview()
        : base(MakeChapter((0, 1)))
    {
        Step("a foe comes", () =>
        {
            // Configuration 100 has to exist, as the foe is built from it right away.
            var config = FoeDataHandler.Instance.configRoot.getConfig(100)!;
            // The foe's place is taken from where the hero stands when the step runs, 4 further
            // along X.
            foe = (Foe)Main.unitMgr.createFoe(new FoeIns { foeConfig = config, preparePos = Fight.hero.footCenter + new Vector2(4, 0) });
            foe.enterStunState(60);
        });
        // On and Beside only register a step here; the figure and animation names are looked up
        // when its action runs.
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
        On("a shell of day and night", "eft_skill_143", "upskill2");
        On("a ring of chalk", "eft_skill_111", "skill1down", layer: SortingLayer.GroundEffect);
        On("yin and yang", "eft_skill_98", speed: 0.4f, layer: SortingLayer.GroundEffect);
        // The speed sets how far the animation gets: at 0.14, one second of play moves it on by
        // 0.14 seconds.
        On("marks are told to explode", "eft_skill_9", speed: 0.14f);
        On("marks explode", "eft_impact_3", "impact1", 0.42f, overHead: true);
        On("each of them", "eft_impact_3", "impact2", 0.08f, overHead: true);
        On("two cuts cross", "eft_skill_99", speed: 0.14f, overHead: true);
        On("a heavy blow on the ground", "eft_skill_67", speed: 0.2f, layer: SortingLayer.GroundEffect);
        On("rage begins", "eft_skill_69", "skill2", 0.16f, layer: SortingLayer.GroundEffect);
        On("the hero starts over", "eft_hero_2", "up2");
        // The second argument is the height of the row, and it also picks the layer: 3.2 draws
        // over units, 0 on the ground.
        Beside("costumes and weapons hit", 3.2f, "impact1", "eft_impact_8", "eft_impact_9", "eft_impact_10", "eft_impact_11", "eft_impact_7");
        Beside("charms and moons hit", 3.2f, "impact1", "eft_impact_15", "eft_impact_16", "eft_impact_17", "eft_impact_18", "eft_skill_21");
        Beside("foes hit", 3.2f, "impact1", "eft_impact_4", "eft_impact_14", "eft_impact_1", "eft_impact_2");
        Beside("a parcel, palms and a wet blade", 1, "skill1", "eft_skill_47", "eft_skill_7", "eft_skill_13");
        Beside("the ground breaks", 0, "skill2", "eft_impact_12", "eft_skill_46", "eft_skill_27", "eft_skill_76");
        Beside("under fists", 0, "skill2", "eft_skill_3", "eft_skill_15");
        Beside("ahead of who stamps", 0, "skill2", "eft_skill_2");
        Beside("where a foe stamps", 0, "skill2", "eft_skill_40");
        Beside("where one lands", 0, "skill2", "eft_impact_13");
        Beside("sand", 0, "skill2", "foe_sand_shock");
        Beside("fists of earth", 0, "skill2", "eft_skill_80");
        Beside("a great die", 0, "skill2", "eft_skill_110");
        Beside("a master falls", 3.2f, "impact1", "eft_impact_19");
        Beside("a heavy cut", 0, "skill3", "eft_skill_71");
        Beside("a dash", 1.5f, "skill1", "eft_skill_68");
    }

    /// <summary>Several figures side by side, so slow that a picture after a second shows them at their height.</summary>
    private void Beside(string what, float height, string anime, params string[] figures) => Step(what, () =>
    {
        Clear();
        for (var i = 0; i < figures.Length; i++)
        {
            // The row is centred on X 2 with gaps of 2.9. Five figures stand at -3.8, -0.9, 2, 4.9
            // and 7.8, a single one at 2. Dividing by 2f matters for even numbers: four figures
            // start at -2.35, while whole-number division would shift the row.
            var place = new Vector2(2 + 2.9f * (i - (figures.Length - 1) / 2f), height);
            // Figures hang on the hero's node, so their places are relative to it. The name has to
            // yield a figure, since Show uses it at once.
            Show(Fight.hero.node.PutFigure(figures[i], place, height > 0 ? SortingLayer.UnitEffect : SortingLayer.GroundEffect)!, anime, 0.12f);
        }
    });

    private void On(
        string what, string figure, string anime = "skill1", float speed = 1, bool overHead = false,
        string layer = SortingLayer.UnitEffect) => Step(what, () =>
    {
        Clear();
        foreach (var unit in (HealthUnit[])[Fight.hero, foe])
        {
            // overHead wins over the rules for single figures. Otherwise eft_book_5 goes to the
            // point where the unit is hit and eft_skill_39 to half its height, which differs
            // between hero and foe; others stay at the node's origin.
            var place = overHead ? unit.getHeadXY(unit.node, new Vector2(0, 0.8f))
                : figure == "eft_book_5" ? unit.getHurtXY(unit.node)
                : figure == "eft_skill_39" ? new Vector2(0, unit.size.Y / 2) : default;
            Show(unit.node.PutFigure(figure, place, layer)!, anime, speed);
        }
    });

    private void Show(SkeletonAnimation figure, string anime, float speed)
    {
        // Looped, so the figure remains in motion until the next step clears it, however long this
        // one lasts.
        figure.setAnimation(anime, true);
        figure.timeScale = speed;
        shown.Add(figure);
    }

    private void Clear()
    {
        // Detached before the list is emptied, because the list is the only way back to these
        // figures.
        shown.ForEach(static figure => figure.removeFromParent());
        shown.Clear();
    }
}
