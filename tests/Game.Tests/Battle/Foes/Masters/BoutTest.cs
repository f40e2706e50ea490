namespace Game.Tests.Battle;

/// <summary>A fight of the game's own foes against a hero who stands in the middle of the field and cannot die.</summary>
public abstract class BoutTest : BattleTest
{
    protected const double FrameTime = 1 / 60.0;

    private FightStory? story;

    protected BoutTest()
    {
        SetUpFoeFight();
        Hero.healthIns.changeMaxHealth(1e9);
        Hero.healthIns.recover();
        Hero.footCenter = Fight.edge.moveRect.Center;
    }

    protected static IEnumerable<(int Stage, string Key)> AttacksOf(FoeConfig kind) =>
        kind.attackConfigs.SelectMany(stage => stage.Value.Keys.Select(key => (stage.Key, key)));

    protected static bool Launch(Foe foe)
    {
        if (foe.isHidden)
            return false;

        var blow = new BuffEffectConfig();
        blow.initialize(JsonParse.DeserializeObject("""{"buffTime":[0.4],"speed":[[1,0]],"effectTime":0.2}"""));
        foe.addNegative(blow);
        return foe.enterHitFlyState(clearAgainCount: true);
    }

    /// <summary>Plays one frame, and then restores the hero's health and stance.</summary>
    protected void Step()
    {
        Frames(1);
        story?.Watch();
        if (Hero.healthIns.currentHealth < Hero.healthIns.maxHealth)
            Hero.healthIns.recover();
        if (!Hero.isStun)
            return;

        Hero.stateMachine.Enter(Game.Battle.State.HeroHold);
        Hero.stateMachine.EnterImmediately();
    }

    /// <summary>Begins to note what this foe, his company and his shots do.</summary>
    private protected FightStory Follow(Foe foe)
    {
        story = new FightStory(Fight, foe);
        Hero.hurtEvent += story.OnHeroHurt;
        return story;
    }

    /// <summary>Throws the foe down, stuns him, and kills him and all who are with him.</summary>
    protected void BringDown(Foe foe)
    {
        StepUntil(() => !foe.active || Launch(foe), 10);
        StepUntil(() => false, 3);
        StepUntil(() => !foe.active || !foe.isHidden && foe.enterStunState(1), 10);
        StepUntil(() => false, 2);
        StepUntil(() =>
        {
            Foes.FindAll(static each => each.assailable).ForEach(static each => each.hurt(-each.healthIns.maxHealth));
            return Foes.Count == 0;
        }, 15);
    }

    /// <returns>Whether the condition came true within that time.</returns>
    protected bool StepUntil(Func<bool> isSo, double seconds)
    {
        for (var time = 0.0; !isSo(); time += FrameTime)
        {
            if (time >= seconds)
                return false;
            Step();
        }

        return true;
    }

    /// <summary>Adds a foe, and waits until he has arrived and said his line.</summary>
    protected Foe Meet(int kind)
    {
        var foe = Enter(kind, 5);
        Assert.True(StepUntil(() => Doing(foe) != Game.Battle.State.Prepare, 20), $"{kind} never arrives");
        StepUntil(() => !foe.isHidden, 6); // he is out of reach while he talks
        return foe;
    }
}
