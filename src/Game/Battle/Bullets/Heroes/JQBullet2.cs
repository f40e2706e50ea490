namespace Game.Battle;

/// <summary>A small cut that flies straight on.</summary>
public class JQBullet2 : JQBullet1
{
    protected override float FlashTime => 0.01f;

    protected override string LocusClass => nameof(LineLocus);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Resize(0.6f);
    }
}
