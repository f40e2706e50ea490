namespace Game.Tests.Battle;

// Fights against the foes of the content, or against foes that a test defines.
public abstract partial class BattleTest
{
    /// <summary>The names of the states through which the foes went.</summary>
    protected List<string> States { get; } = [];

    protected List<Foe> Foes => [.. Units.activeUnits(UnitGroup.Foe).OfType<Foe>()];

    protected static string? Doing(Foe foe) => foe.currentState?.sourceStateType;

    /// <summary>Starts a fight with the game's own foe files and a hero who stands still.</summary>
    protected void SetUpFoeFight(ChapterData? chapter = null)
    {
        SetUpBattle();
        foreach (var handler in new IConfigHandler[]
                 {
                     BattlePropertyDataHandler.Instance, BulletDataHandler.Instance, FoeCategoryDataHandler.Instance,
                     FoePropertyDataHandler.Instance, FoeDataHandler.Instance, UnitAnimeDataHandler.Instance, UnitOtherDataHandler.Instance,
                     SkinOtherDataHandler.Instance, SkinDataHandler.Instance, EquipmentDataHandler.Instance, HeroDataHandler.Instance,
                     FoeDialogueDataHandler.Instance,
                 })
        {
            handler.loadAsync = false;
            handler.LoadConfig();
            (handler as IDataHandler)?.ReloadUserData(null, null);
        }

        StartAndFight(chapter);
        Hero.stateMachine.paused = true;
    }

    /// <param name="share">The damage of each blow, as a share of the foe's health.</param>
    protected void Strike(Foe foe, int blows, double share = 0.1)
    {
        for (var blow = 0; blow < blows; blow++)
        {
            var hit = new UnitHurtParameters
            {
                sourceUnit = Hero, targetUnit = foe, change = -foe.healthIns.maxHealth * share, needSourceUnitRate = false,
            };
            hit.addHurtSource(UnitHurtSource.Normal);
            hit.hurt();
            Play(1 / 60.0);
        }
    }

    /// <summary>
    /// Adds a raider with additional settings in his data row, and waits until he has arrived. Kind 2 is his follower, kind 3 an
    /// ally.
    /// </summary>
    /// <param name="body">Additional settings of the raider's body.</param>
    /// <param name="others">The category of the other two kinds.</param>
    protected Foe Raider(
        string more = "\"death\": {}", int cooldown = 1, string category = "{}", string body = "\"character\": 1",
        string others = """{"state": {"move": "NpcMove"} }""")
    {
        string Kind(int property, int wait, string rest) => $$"""
            {"basic": {"property": {{property}} }, "prepare": {}, "dull": {"dullTime": 0.5},
             "move": {"range": 1, "attackRange": 1.6, "speed": 3, "cooldown": [[{{wait}}]]},
             "attack": {"range": 1.6, "prepareTime": 0.3, "prepareName": "atkpre1", "atkName": "atk1"}, {{rest}} }
            """;
        FoeFiles.Use(
            $$"""
            {"1": {"category": 1, {{body}}, "size": [1.1, 2.8], "unhitfly": true},
             "2": {"category": 2, "character": 1, "size": [1.1, 2.8], "unhitfly": true},
             "3": {"category": 2, "class": "Npc", "character": 1, "size": [1.1, 2.8]} }
            """,
            $$"""{"1": {{Kind(1, cooldown, more)}}, "2": {{Kind(2, 100, "\"death\": {}")}}, "3": {{Kind(3, 1, "\"death\": {}")}} }""",
            """{"1": {"health": 1000, "attack": 1}, "2": {"health": 500, "attack": 1}, "3": {"health": 1000, "attack": 10}}""",
            $$"""{"1": {{category}}, "2": {{others}} }""");
        var foe = Enter(1, -3);
        PlayUntil(() => Doing(foe) == Game.Battle.State.Move);
        return foe;
    }

    protected Foe Enter(int kind, float fromHero)
    {
        var foe = (Foe)Units.createFoe(new FoeIns
        {
            foeConfig = FoeDataHandler.Instance.configRoot.getConfig(kind)!,
            preparePos = Hero.footCenter + new Vector2(fromHero, 0),
        });
        States.Add(foe.currentState!.sourceStateType);
        foe.stateMachine.changeStateEvent += state => States.Add(state?.sourceStateType ?? "");
        return foe;
    }
}
