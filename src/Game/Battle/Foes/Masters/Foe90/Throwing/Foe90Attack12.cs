namespace Game.Battle;

/// <summary>Mud bursts out under the hero. Several foes of a batch can each have a wind-up and a bullet of their own.</summary>
public sealed class Foe90Attack12 : Foe90BaseStamp
{
    public new Foe90Attack12Config config => (Foe90Attack12Config)base.config;

    protected override void Throw()
    {
        if (config.bulletConfigs.Cycled(enemyData.foeIndex, config.bulletConfig) is { } con)
            Shots.Put(con, Shots.TargetFoot);
    }
}

/// <summary>Several bursts at once, each with its own times.</summary>
public sealed class Foe90Attack14 : Foe90BaseStamp
{
    public new Foe90Attack14Config config => (Foe90Attack14Config)base.config;

    protected override void Throw()
    {
        foreach (var entry in config.bullet)
        {
            Shots.Put(entry.bullet!, Shots.TargetFoot, mud =>
                (mud.prepareTime, mud.aimTime, mud.warningTime, mud.duration) = (entry.prepareTime, entry.aimTime, entry.wariningTime, entry.duration));
        }
    }
}

/// <summary>Each strike has a new wind-up, whose length may depend on the foe's place in its batch.</summary>
public abstract class Foe90BaseStamp : Foe90BaseThrow
{
    protected override bool WindsUpAgain => true;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        var seconds = config.prepareTime > 0 ? config.prepareTime : ((Foe90StampConfig)config).prepareTimes.Cycled(enemyData.foeIndex, -1);
        if (seconds < 0)
            return;

        enemy.timeScaleRate = 1;
        Clock.Start(seconds);
    }
}
