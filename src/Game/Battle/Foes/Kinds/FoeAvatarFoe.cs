using System.Globalization;

namespace Game.Battle;

/// <summary>The avatar of a foe, with animations in which it appears and disappears.</summary>
public class FoeAvatarFoe : Foe
{
    public override string prepareAnime => "appear1";

    public override string holdAnime => "hold2";

    public override string walkAnime => "hold";

    public override string deadAnime => "disappear1";
}

/// <summary>An avatar that hovers.</summary>
public class Foe24AvatarFoe : FoeAvatarFoe
{
    public override string walkAnime => holdAnime;
}

/// <summary>An avatar that stands ready to strike, and has two attack animations in turn.</summary>
public class Foe29AvatarFoe : FoeAvatarFoe
{
    public override string holdAnime => "atk4-1";

    public override string walkAnime => holdAnime;

    public override float playHoldAnime(bool loop = true) => base.playHoldAnime(false);

    public override void reloadAtkAniName()
    {
        if (currentAtkIndex > atkMax)
            currentAtkIndex = 1;
        atkAniName = "atk4-" + (++currentAtkIndex).ToString(CultureInfo.InvariantCulture);
    }

    protected override void popPrepare()
    {
        base.popPrepare();
        atkMax = 2;
    }
}
