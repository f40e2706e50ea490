/*
 * Stages a fight in which one kind of foe after another comes, and checks what each of them does.
 * The constructor lays out the whole course with Step, which acts, and Expect, which tests a
 * condition; their order matters, since later entries use the foes that earlier ones brought. The
 * foes list is what they share: Enter adds to it, Replace empties it first, and Each runs an
 * action on its members. Watch bundles the usual sequence for one kind.
 */
namespace Game.Battle;

/// <summary>The first kinds of foes and what hits do to them, then those with special abilities.</summary>
public sealed class FoesPreview : BattlePreview
{
    private readonly List<Foe> foes = [];

    public FoesPreview()
        : base(MakeChapter((0, 1)))
    {
        Step("three raiders come", () =>
        {
            Enter(100, -5);
            Enter(100, 5);
            Enter(300, 4, 1.5f);
        });
        Expect("the ground is marked", () => Fight.warningAreaObjs.Count > 0);
        Expect("a blow comes", () => foes.Exists(static foe => foe.ins.attackCount > 0));
        Step("they are hit", () => Each(foe => Hit(foe, 0.3)));
        Step("they are thrown into the air", () => Each(foe =>
        {
            foe.addNegative(Blow());
            foe.enterHitFlyState(clearAgainCount: true);
        }));
        Expect("they lie", () => foes.TrueForAll(static foe => foe.isDaodi));
        Expect("they get up", () => foes.TrueForAll(static foe => foe.currentState?.sourceStateType == State.Move));
        Step("they are stunned", () => Each(static foe => foe.enterStunState(2)));
        // A share of 1 asks for the whole maximum health, whatever the earlier hit took.
        Step("they die", () => Each(foe => Hit(foe, 1)));
        Expect("they are gone", () => foes.TrueForAll(static foe => !foe.enable));
        Step("archers come, and a toad", () =>
        {
            Enter(200, -6);
            Enter(200, 6, -1);
            Enter(900, 5);
        });
        // The toad, as Enter added it last; the raiders are still at the front of the list.
        Step("one of them is knocked out of the field", () => foes[^1].enterHitoutState());
        Step("a chief comes and speaks", () => Replace(350, 3));
        Expect("the hero answers", () => foes[0].dialogueObj?.currentSpeaker == FoeDialogueSpeaker.Hero);
        Step("he has won and speaks again", () => Each(static foe => foe.enterLeaveState()));
        // Passes once the "hurt" bone is more than 6 above his feet, measured in the parent node's
        // coordinates.
        Expect("he takes his words along", () => foes[0].foeNode.sa!.getBonePosition(foes[0].parentNode, "hurt").Y > foes[0].footCenter.Y + 6);
        Expect("he is gone", () => !foes[0].enable);
        Watch("the narrator announces a toad", 950, static foe => foe.dialogueObj is { dialogueWindowPop: true });
        Expect("and goes by himself", () => foes[0].dialogueObj is { dialogueWindowPop: false });
        Watch("a monk stamps", 1200, foe => Fight.hero.isStun);
        Watch("an umbrella spins", 1300, static foe => foe.currentState is FoeTornadoAttack { baseStatus: FoeTornadoAttackStatus.Stay });
        // It starts 6 to the right of the hero and must get within 2.5 while hidden: with the hero
        // at 0, a foe at 6 gives -6 and fails, one at 2 gives -2 and passes.
        Watch("a mole digs its way", 1500, foe => foe.isHidden && Fight.hero.footCenter.X - foe.footCenter.X > -2.5f);
        Watch("an ape comes down", 2000, foe => Fight.warningAreaObjs.Count > 0);
        // The lantern counts as one itself, so at least two others must be active.
        Watch("a lantern calls for help", 2100, foe => Main.unitMgr.activeEnemies().Count() > 2);
        Watch("a swordsman cuts from afar", 650, foe => Main.unitMgr.activeUnits(UnitGroup.FoeBullet).Any(), "attack2");
        Watch("a toad spits", 950, foe => Main.unitMgr.activeUnits(UnitGroup.FoeBullet).Any(IsPool), "attack3");
        Step("a rattan soldier comes", () => Replace(1400, 5));
        // The damage is read from each foe at this moment: a shield of 50 gives a change of -50.
        Step("his shield breaks", () => Each(static foe => foe.hurt(-foe.ins.shield)));
    }

    private static BuffEffectConfig Blow()
    {
        var blow = new BuffEffectConfig();
        blow.initialize(JsonParse.DeserializeObject("""{"buffTime":[2,1.5,1],"speed":[[3,0]],"effectTime":0.5}"""));
        return blow;
    }

    private static bool IsPool(Unit shot) => shot is FoePoisonBullet { status: FoePoisonBulletStatus.Stay };

    /// <param name="attack">An attack that the foe would make only later.</param>
    private void Watch(string what, int kind, Func<Foe, bool> isSeen, string? attack = null)
    {
        Step($"foe {kind} comes", () => Replace(kind, 6));
        if (attack != null)
            Step($"it makes its {attack}", () => Each(foe => foe.enterAttackState(FoeAttackType.Counter, attack)));
        // With an empty list this is merely false, where foes[0] would throw.
        Expect(what, () => foes.Exists(foe => isSeen(foe)));
    }

    private void Replace(int kind, float fromHero)
    {
        // Goes through the active enemies and not the foes list, so that summoned ones go too. The
        // copy keeps the loop valid while foes are deleted.
        foreach (var foe in Main.unitMgr.activeEnemies().ToArray())
            foe.deleteDirty();
        foes.Clear();
        // Heals by the full maximum, so that harm from one kind doesn't add up with that from the
        // next.
        Fight.hero.cure(Fight.hero.healthIns.maxHealth);
        Enter(kind, fromHero);
    }

    private void Enter(int kind, float fromHero, float height = 0)
    {
        // A kind without configuration brings no foe and leaves the list as it is.
        if (FoeDataHandler.Instance.configRoot.getConfig(kind) is not { } config)
            return;
        // Relative to the hero's feet: a negative fromHero is to the left, so -5 with the hero at
        // x = 10 gives x = 5.
        var place = Fight.hero.footCenter + new Vector2(fromHero, height);
        foes.Add((Foe)Main.unitMgr.createFoe(new FoeIns { foeConfig = config, preparePos = place }));
    }

    private void Each(Action<Foe> act)
    {
        // A copy, so that act may change the list during the loop.
        foreach (var foe in foes.ToArray())
            act(foe);
    }

    /// <param name="share">Share of the foe's health.</param>
    private void Hit(Foe foe, double share) => new UnitHurtParameters
    {
        sourceUnit = Fight.hero, targetUnit = foe, change = -foe.healthIns.maxHealth * share, needSourceUnitRate = false,
    }.hurt();
}
