namespace Game.Battle;

/// <summary>With each wind-up, a whole field of arrows is marked around the hero.</summary>
public sealed class Foe19Attack2 : Foe19Attack1
{
    public override void runPrepareAction()
    {
        WindUp(config.prepareTime);
        foreach (var offset in ((Foe19Attack2Config)config).pos)
        {
            var place = offset with { X = Shots.TargetFoot.X + offset.X };
            createBullet(bulletConfig!, place, place, AnimeOf(bulletConfig!), canAtkNow ? hitflyWarningTime : 0);
        }
    }

    public override void runStayOverAction()
    {
        if (attackCountOver)
            Perform(Rest());
        else
            status = FoeAttackStatus.Prepare;
    }
}
