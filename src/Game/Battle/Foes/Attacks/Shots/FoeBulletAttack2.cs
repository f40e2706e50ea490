namespace Game.Battle;

/// <summary>Each strike has its own volley, and its own time to wind up.</summary>
public class FoeBulletAttack2 : FoeVolleyAttack
{
    public FoeShootAttack2Config shootConfig => (FoeShootAttack2Config)config;

    protected override bool CreatesByEvent => shootConfig.createBulletByEvent;

    /// <summary>
    /// Index of the strike, from 0. During the strike itself <see cref="FoeAttack._currentCount"/> already includes it.
    /// </summary>
    private int Strike => status == FoeAttackStatus.Prepare ? _currentCount : _currentCount - 1;

    public override void runPrepareAction()
    {
        BeginWindUp();
        WindUp(Of(shootConfig.prepareTimes), Of(shootConfig.waitingTimes));
        createBulletPrepare();
    }

    public override void runAtkAction()
    {
        BeginStrike();
        Clock.Start(config.atkTime);
    }

    protected override void CreateVolley()
    {
        if (Of(shootConfig.bulletConfig) is BulletConfig bullet)
            createBullet(bullet);
    }

    private T? Of<T>(List<T> values) => values.Count == 0 ? default : values[Strike % values.Count];
}
