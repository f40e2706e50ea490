using System.Numerics;
using Game.Core;
using Game.Data;

namespace Game.Battle.Foes;

/// <summary>The first foes, and what blows do to them.</summary>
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
        Step("they die", () => Each(foe => Hit(foe, 1)));
        Expect("they are gone", () => foes.TrueForAll(static foe => !foe.enable));
        Step("archers come, and a toad", () =>
        {
            Enter(200, -6);
            Enter(200, 6, -1);
            Enter(900, 5);
        });
        Step("one of them is knocked out of the field", () => foes[^1].enterHitoutState());
        Step("a chief comes", () => Enter(350, 5));
    }

    private static BuffEffectConfig Blow()
    {
        var blow = new BuffEffectConfig();
        blow.initialize(JsonParse.DeserializeObject("""{"buffTime":[2,1.5,1],"speed":[[3,0]],"effectTime":0.5}"""));
        return blow;
    }

    private void Enter(int kind, float fromHero, float height = 0)
    {
        if (FoeDataHandler.Instance.configRoot.getConfig(kind) is not { } config)
            return;
        var place = Fight.hero.footCenter + new Vector2(fromHero, height);
        foes.Add((Foe)Main.unitMgr.createFoe(new FoeIns { foeConfig = config, preparePos = place }));
    }

    private void Each(Action<Foe> act)
    {
        foreach (var foe in foes.ToArray())
            act(foe);
    }

    /// <param name="share">Of its health.</param>
    private void Hit(Foe foe, double share) => new UnitHurtParameters
    {
        sourceUnit = Fight.hero, targetUnit = foe, change = -foe.healthIns.maxHealth * share, needSourceUnitRate = false,
    }.hurt();
}
