using EducationUI;

namespace TestKit;

// The ways into the game that need no server. Those with a server are in tests/Server.Tests/GameTest.Server.cs.
public abstract partial class GameTest
{
    private static EducationNode? bareMain;

    protected static EducationNode Main => bareMain ?? EducationNode.Instance!;

    /// <summary>The state hub of the main screen.</summary>
    protected static EducationData Hub => Main.mainData;

    protected static BattleObject Fight => Main.battleObject;

    /// <summary>Whether the main screen is shown, its battle has begun, and no window covers it.</summary>
    protected static bool IsOnMainScreen => SamplePlayer.IsOnMainScreen && UIRoot.Instance.TopWindow == null;

    /// <summary>Plays until this sample player is on the real main screen, with the game's own content.</summary>
    protected static void EnterAs(SamplePlayer player)
    {
        player.Enter();
        PlayUntil(() => SamplePlayer.IsOnMainScreen);
    }

    /// <summary>
    /// Enters a main screen on <see cref="EmptyTables"/> on which nothing happens by itself: for tests of features that all
    /// windows share.
    /// </summary>
    protected static void EnterBareScreen()
    {
        PackageBinders.BindAll();
        foreach (var package in (string[])["CommonUI", "ButtonUI", "TitleCommonUI", "EducationUI", "EquipmentSkillUI", "BattlePassUI", "VipUI"])
            CacheManager.AddPackage(package);
        SceneLoader.Register((int)SceneName.Education, "Education", () => new SceneObject("Recycler").Add<Recycler>());
        SceneLoader.Load("Education");
        GameLoop.Frame(0);

        UseBare(EducationNode.CreateInstance()!);
        UIRoot.Instance.AddChild(Main);
        Main.awakeBattleScene();
        Main.startUnit();
        Main.startAutoAttack();
        Main.battleObject = new BattleObject { mainNode = Main };
        Main.battleObject.start();
    }

    /// <summary>
    /// Makes a screen that no scene has loaded the <see cref="Main"/> one, with a hub on <see cref="EmptyTables"/>.
    /// </summary>
    protected static void UseBare(EducationNode main) => EmptyTables.Enter(bareMain = main);

    /// <summary>Loads a scene with an empty node, to which a test adds its own.</summary>
    protected static CCNode MakeNodeScene()
    {
        var recycler = new SceneObject("Recycler").Add<Recycler>();
        recycler.AddBin("Node", made => made.Add<CCNode>());
        recycler.AddBin("Sprite", made => made.Add<CCSprite>());
        recycler.AddBin("NodeColor", made => made.Add<CCNodeColor>());
        return CCNode.node();
    }

    /// <param name="reward">The reward's key in data rows, such as "gem" or "equipment2600".</param>
    protected static void Give(string reward, double count) => DevSteps.Give(reward, count);
}
