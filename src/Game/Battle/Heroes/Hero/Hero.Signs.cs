/*
 * Keeps one HeroSignObject between startSign and stopSign and shows it as a buff while it holds
 * signs. Adding and removing change its count, and the buff follows. Outside that span, the sign
 * methods do nothing.
 */
namespace Game.Battle;

/// <summary>The signs on the hero himself. Like damage over time, they are removed when the battle ends or he is reset.</summary>
public partial class Hero
{
    public HeroSignObject? heroSignObj { get; private set; }

    public void addHeroSign(int count = 1, int animeLevel = 0)
    {
        if (heroSignObj is not { } sign || count <= 0)
            return;

        sign.addCount(count, animeLevel);
        // Equal only if there were none before: 0 + 2 adds the buff, 2 + 2 doesn't add it again.
        if (sign.count == count)
            addBuff(sign);
    }

    public void removeHeroSign(int count = 1)
    {
        heroSignObj?.removeCount(count);
        if (heroSignObj?.count < 1)
            clearHeroSign();
    }

    public void clearHeroSign()
    {
        if (heroSignObj is not { } sign)
            return;

        sign.clear();
        removeBuff(sign);
    }

    public override void startSign()
    {
        base.startSign();
        heroSignObj = new HeroSignObject();
        heroSignObj.start(this);
        battleObject.battleStopEvent += ShakeOff;
        battleObject.resetPrepareEvent += ShakeOff;
    }

    public override void stopSign()
    {
        battleObject.battleStopEvent -= ShakeOff;
        battleObject.resetPrepareEvent -= ShakeOff;
        // Must come before the field is set to null, or the buff would stay.
        clearHeroSign();
        heroSignObj?.stop();
        heroSignObj = null;
        base.stopSign();
    }

    public override void updateSign(float dt)
    {
        base.updateSign(dt);
        heroSignObj?.update(dt);
    }

    private void ShakeOff(int stage) => ShakeOff();

    private void ShakeOff()
    {
        clearDot();
        clearSign();
        clearHeroSign();
    }
}
