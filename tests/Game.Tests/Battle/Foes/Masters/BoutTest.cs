namespace Game.Tests.Battle;

/// <summary>A fight of the game's own foes against a hero who stands in the middle of the field and cannot die.</summary>
public abstract class BoutTest : BattleTest
{
    protected const double FrameTime = 1 / 60.0;

    private const double WalkingSpeed = 1.5;

    private FightStory? story;

    protected BoutTest()
    {
        SetUpFoeFight();
        Hero.healthIns.changeMaxHealth(1e9);
        Hero.healthIns.recover();
        Hero.healthIns.hurtBeforeAction += static hit => hit.finalRealChangeRate = 0.5f; // some blows take all he has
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

    /// <summary>The figures that foes of this kind wear in turn.</summary>
    protected string Looks(int kind)
    {
        var looks = Enumerable.Range(0, 4).Select(_ => Enter(kind, 5)).ToList();
        looks.ForEach(static foe => foe.deleteDirty());
        return $"{kind} wears {string.Join(", ", looks.Select(static foe => foe.sa?.state.Data).Distinct())}";
    }

    /// <summary>Begins to note what this foe, his company and his shots do.</summary>
    private protected FightStory Follow(Foe foe)
    {
        story = new FightStory(Fight, foe);
        Hero.hurtEvent += story.OnHeroHurt;
        return story;
    }

    /// <summary>
    /// Ends a fight: the foe has to come to a hero who walks about on the other side of the field, is thrown down, stunned and killed with all
    /// who are with him.
    /// </summary>
    protected void BringDown(Foe foe, int kind)
    {
        if (!foe.active)
            foe = Enter(kind, 12); // he has left, and comes again
        var field = Fight.edge.moveRect;
        foe.hurt(-foe.healthIns.maxHealth * 0.05);
        var way = foe.footCenter.X > field.Center.X ? 1 : -1;
        Hero.footCenter = Hero.footCenter with { X = way > 0 ? field.X + 3 : field.Right - 3 };
        StepUntil(() =>
        {
            Hero.footCenter += new Vector2((float)(way * WalkingSpeed * FrameTime), 0);
            return !foe.active;
        }, 12);
        StepUntil(() => !foe.active || Launch(foe), 10);
        StepUntil(() => false, 3);
        StepUntil(() => !foe.active || !foe.isHidden && foe.enterStunState(1), 10);
        StepUntil(() => false, 2);
        StepUntil(() =>
        {
            Foes.FindAll(static each => each.assailable).ForEach(static each => each.hurt(-each.healthIns.maxHealth));
            return Foes.Count == 0;
        }, 15);
        StepUntil(() => false, 5);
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
