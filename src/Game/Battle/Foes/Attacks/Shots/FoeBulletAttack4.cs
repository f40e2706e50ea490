/*
 * Draws one index for each wind-up and uses it for both the time and the volley, so prepareTimes
 * and bulletConfig must run in parallel.
 */
namespace Game.Battle;

/// <summary>One of several volleys, drawn at random, and a strike as well.</summary>
public class FoeBulletAttack4 : FoeVolleyAttack
{
    private int _randomIndex;

    public FoeShootAttack4Config shootConfig => (FoeShootAttack4Config)config;

    protected override float PrepareTime =>
        _randomIndex < shootConfig.prepareTimes.Count ? shootConfig.prepareTimes[_randomIndex] : 0;

    public override void runPrepareAction()
    {
        // Drawn before the base call, so that a PrepareTime read there already belongs to this
        // volley.
        _randomIndex = IntConvert.toCCRandomIndex(shootConfig.bulletConfig.Count);
        base.runPrepareAction();
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        FoeAttackAtkObject_TriggerAttackEvent();
        if (attackCountOver)
            warningObject.hideWarning();
    }

    protected override void CreateVolley()
    {
        // An empty list or a null entry gives no volley.
        if (_randomIndex < shootConfig.bulletConfig.Count && shootConfig.bulletConfig[_randomIndex] is { } bullet)
            createBullet(bullet);
    }

    protected override string AnimeOf(BulletConfig bulletConfig) => bulletConfig.ani;
}
