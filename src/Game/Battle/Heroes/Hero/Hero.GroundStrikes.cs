namespace Game.Battle;

/// <summary>For a moment after a foe has fallen to the ground, the hero uses other strikes, which do more damage.</summary>
public partial class Hero
{
    private const float LongEnoughForThree = 7 / 30f;

    private static readonly int[] HeroDaodiAtkList1 = [1, 2, 4];
    private static readonly int[] HeroDaodiAtkList2 = [1, 4];

    private int[] daodiAtkList = [];
    private int daodiAtkAniIndex;
    private float _currentDaodiAtkDelay;
    private float _daodiAtkDelay;

    public bool daodiAtkAni { get; private set; }

    /// <summary>The factor on the damage of these strikes.</summary>
    public double daodiAtkRate { get; private set; } = 1;

    /// <param name="delay">Seconds for which the foe will lie there.</param>
    public void triggerDaodiAtk(float delay, double attackRate)
    {
        daodiAtkAni = true;
        daodiAtkAniIndex = 0;
        daodiAtkRate = attackRate;
        daodiAtkList = delay <= LongEnoughForThree ? HeroDaodiAtkList2 : HeroDaodiAtkList1;
        _currentDaodiAtkDelay = 0;
        _daodiAtkDelay = daodiAtkList.Length;
    }

    public void removeDaodiAtk()
    {
        daodiAtkAni = false;
        daodiAtkAniIndex = 0;
        daodiAtkRate = 1;
        daodiAtkList = [];
    }

    private void updateDaodiAtk(float dt)
    {
        if (daodiAtkAni && (_currentDaodiAtkDelay += dt) > _daodiAtkDelay)
            removeDaodiAtk();
    }

    private int NextGroundStrike()
    {
        var strike = daodiAtkList[daodiAtkAniIndex++];
        if (daodiAtkAniIndex >= daodiAtkList.Length)
            removeDaodiAtk();
        return strike;
    }
}
