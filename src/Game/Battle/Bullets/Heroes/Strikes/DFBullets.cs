namespace Game.Battle;

/// <summary>A sword that falls where it is created.</summary>
public class DFBullet : SingleHitBullet
{
    public override string zLayer => SortingLayer.GroundEffect;

    /// <summary>Picks one of the three slashes at random and plays its sound.</summary>
    /// <returns>The name of the slash's animation.</returns>
    internal static string BeginSlash()
    {
        GameSoundManager.playSFX(CommonDefine.DongfengjianfaSFX);
        return $"skill{IntConvert.toCCRandomIndex(3) + 1}";
    }

    protected virtual void Begin() => Play(BeginSlash());

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Begin();
    }
}

/// <summary>A sword that rises beside the hero and falls on the foe with the most health.</summary>
public sealed class DFBullet2 : DFBullet
{
    private const float RiseTime = 1;
    private const float HoverTime = 0.5f;
    private const float AheadOfSource = 2;

    /// <summary>Puts the sword in front of its target in the drawing order.</summary>
    private static readonly Vector2 InFront = new(0, -0.05f);

    private Vector2 _offset;

    public DFBullet2Status status => Phase.Current;

    private Phases<DFBullet2Status> Phase => field ??= new(EnterPhase, Clock);

    protected override void Begin()
    {
        _offset = bodyCenter - sourceUnit.footCenter;
        Phase.Current = DFBullet2Status.Prepare;
    }

    protected override void OnWaited() => Phase.Current++;

    protected override void enableUpdate(float dt)
    {
        if (status == DFBullet2Status.Prepare && sourceUnit.active)
            bodyCenter = sourceUnit.footCenter + _offset;
        base.enableUpdate(dt);
    }

    private void EnterPhase(DFBullet2Status phase)
    {
        switch (phase)
        {
            case DFBullet2Status.Prepare:
                Disarm();
                sa?.timeScaleRate = playAnime("skillup", false) / RiseTime;
                Clock.Start(RiseTime);
                break;

            case DFBullet2Status.PrepareOver:
                sa?.timeScaleRate = 1;
                Play("skillup2");
                break;

            case DFBullet2Status.Stay:
                Clock.Start(HoverTime);
                break;

            case DFBullet2Status.StayOver:
                Arm();
                // If a copy of the hero raised the sword and has left since, the hero himself chooses the target.
                var source = sourceUnit.active ? sourceUnit : battleObject.hero;
                bodyCenter = InFront + ((source as Hero)?.findMaxHealthTarget(AnyFoe)?.groundCenter
                    ?? source.footCenter + new Vector2(AheadOfSource * SourceFacing, 0));
                Play(BeginSlash());
                break;

            default:
                deleteDirty();
                break;
        }
    }
}

public enum DFBullet2Status
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    StayOver = 4,
    Over = 5,
}
