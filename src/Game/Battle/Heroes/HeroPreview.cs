using EducationUI;
using Engine.UI.Previews;

namespace Game.Battle;

/// <summary>The hero with each of his weapons: fighting automatically and by taps, in danger, and at his death.</summary>
public sealed class HeroPreview : Preview
{
    private static readonly (string Name, int Id)[] Weapons =
        [("a branch", 2), ("wraps", 1100), ("a sword", 2300), ("a blade", 3200), ("a stick", 4200)];

    private readonly EducationNode main;
    private Foe post = null!;
    private bool fightsByHimself;

    public HeroPreview()
    {
        ShowsField = true;
        new SceneObject("Recycler").Add<Recycler>();
        BattleCameraRig.Create().Page = 1;
        BattleUtils.Instance.resetView(Core.ScreenParams.Width, Core.ScreenParams.Height);
        main = Show<EducationNode>(EducationNode.URL);
        var chapter = MakeChapter();
        EmptyTables.Enter(main).chapterData = chapter;
        LoadTables();
        main.awakeBattleScene();
        main.startUnit();
        main.unitMgr.start();
        main.battleObject = new BattleObject { mainNode = main };
        main.battleObject.start();
        main.battleObject.startBattle(chapter, new EndlessStage { mainNode = main, chapterData = chapter }, null);
        UITimers.AddFrame(MoveOn);

        Expect("the fight is on, and he stands ready", () =>
            main.battleObject.battleStatus == BattleStatus.WaveStay && Hero.currentState is HeroHold);
        Step("somebody comes", () =>
        {
            post = (Foe)main.unitMgr.createUnit(UnitGroup.Foe, null, nameof(PracticePost));
            post.xy = Hero.xy + new Vector2(5, 0);
            fightsByHimself = true;
        });
        Expect("he goes for him with his bare hands", IsHit);
        foreach (var (name, id) in Weapons)
        {
            Step($"he takes {name}", () => Take(id));
            Expect("and strikes with it", () => IsHit() && Hero.curWeaponData?.config.id == id);
        }

        Step("he is lent a fine sword", () => main.mainData.tryUseEquipment(Kind(2400).config, 1, null));
        Step("he has something to say of it", () => Hero.startDialogue(Core.LocalizedUtils.StringForKey("借来的，轻点用")));
        Step("sword energy gathers at his feet", () => Hero.addHeroSign());
        Step("he gives it back", () =>
        {
            Hero.clearHeroSign();
            Hero.endTryUseWeapon(byTips: true);
        });
        Expect("he has his stick again", () => Hero.hasStick);

        Step("the player takes over", () => fightsByHimself = false);
        Expect("he waits", () => Hero.currentState is HeroHold);
        Step("a tap on the side before him", () =>
        {
            post.healthIns.recover();
            Hero.triggerAttackState(Hero.direction);
        });
        Expect("he strikes", IsHit);
        Expect("he stands again", () => Hero.currentState is HeroHold);
        Step("a tap on the other side, where nobody is", () => Hero.triggerAttackState(-Hero.direction));
        Expect("he steps back", () => MathF.Abs(Hero.xy.X - post.xy.X) > 4 && Hero.isFrontTarget(post));
        Step("he is hit", () => Hit(0.3));
        Step("he is hit too hard", () => Hit(1));
        Expect("he has fallen, and the stage is lost", () => main.battleObject.heroDeathOver);
    }

    private Hero Hero => main.battleObject.hero;

    private static EquipmentData Kind(int id) => EquipmentDataHandler.Instance.dataRoot.getData(id)!;

    private static void LoadTables()
    {
        IConfigHandler[] tables =
        [
            BulletDataHandler.Instance, UnitAnimeDataHandler.Instance, UnitOtherDataHandler.Instance, SkinOtherDataHandler.Instance,
            SkinDataHandler.Instance, BattlePropertyDataHandler.Instance, WeaponDataHandler.Instance, EquipmentDataHandler.Instance,
            HeroDataHandler.Instance,
        ];
        foreach (var table in tables)
        {
            table.loadAsync = false;
            table.LoadConfig();
            (table as IDataHandler)?.ReloadUserData(null, null);
        }
    }

    private static ChapterData MakeChapter()
    {
        var root = new ChapterConfigRoot();
        root.initialize(Core.JsonParse.DeserializeObject<Dictionary<string, object?>>("""
            {"config":{"1":{"stageLimit":1000,"stage":[{"id":1}],"template":{"1":{"stage":[{"id":1}]}},"loopStage":[{"template":1,"count":2}],
            "loopStart":2,"bg":[{"id":2,"startWave":0}]}},"wave":{"1":{}}}
            """));
        var chapter = new ChapterData();
        chapter.reloadByConfig(root.getConfig(1)!);
        chapter.updateParams(2);
        chapter.updateParams(1);
        return chapter;
    }

    private bool IsHit() => post.healthIns.currentHealth < PracticePost.Patience;

    private void Take(int id)
    {
        post.healthIns.recover();
        var weapon = Kind(id).addInstanceData();
        main.mainData.setSuitSlot(main.mainData.heroData.suitData!, EquipmentSlot.Weapon, weapon);
    }

    private void Hit(double share) => new UnitHurtParameters
    {
        sourceUnit = post, targetUnit = Hero, change = -share * Hero.ins.maxHealth, force = true,
    }.hurt();

    private void MoveOn()
    {
        var battle = main.battleObject;
        battle.update(Time.Delta);
        if (fightsByHimself && battle.battleStatus == BattleStatus.WaveStay && Hero.currentState is HeroHold)
            battle.autoAttack();
    }

    private sealed class EndlessStage : BattleStageObject
    {
        public override bool isStageOver => false;
    }
}
