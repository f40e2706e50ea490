/*
 * Gives a bullet's data row lower-case, read-only names for its protobuf fields and holds the
 * values that reload derives from them. BulletConfigRoot.reload calls reload on each row after
 * reading; until then size is zero, and locus and dropout are null whatever the ids say. The
 * lower-case properties read their field at each access, so type shows the default that reload
 * fills in.
 */
using System.Globalization;
using Google.Protobuf.Collections;

namespace Game.Battle;

partial class BulletConfig
{
    /// <summary>Width and height.</summary>
    public Vector2 size { get; private set; }

    /// <summary>The path on which the bullet flies; null if it stays.</summary>
    public LocusConfig? locus { get; private set; }

    /// <summary>A second bullet that this one releases; null for none.</summary>
    public BulletConfig? dropout { get; private set; }

    /// <summary>Seconds for which a foe that was hit cannot move.</summary>
    public float lockTime => StunTime;

    public int id => Id;
    public string className => ClassName;
    public int icon => Icon;
    public string sa => Sa;
    public string prepareSa => PrepareSa;
    public float scale => Scale;
    public string ani => Ani;
    public bool aniLoop => AniLoop;
    public float speed => Speed;
    public float moveRange => MoveRange;
    public float warningTime => WarningTime;
    public float interval => Interval;
    public float effectTime => EffectTime;
    public int bulletCount => BulletCount;
    public float bulletInterval => BulletInterval;
    public float bulletGroupCount => BulletGroupCount;
    public float bulletGroupInterval => BulletGroupInterval;
    public bool isEdge => IsEdge;
    public float offset => Offset;
    public int count => Count;
    public double attackRate => AttackRate;
    public float prepareTime => PrepareTime;
    public int locusId => LocusId;
    public float time => Time;
    public RepeatedField<float> location => Location;
    public float duration => Duration;
    public float height => Height;
    public string type => Type;
    public int enemyId => EnemyId;
    public float aimTime => AimTime;
    public float followSpeed => FollowSpeed;
    public float bombTime => BombTime;
    public float bombWidth => BombWidth;
    public int dropoutId => DropoutId;
    public int signCount => SignCount;
    public float signRate => SignRate;
    public float critChance => CritChance;
    public float critDamageRate => CritDamageRate;
    public float range => Range;
    public bool visible => Visible;
    public int dotCount => DotCount;
    public double value => Value;

    public void reload(BulletConfigRoot configRoot)
    {
        // A missing element counts as 0: an empty list gives (0, 0), and a list with only 40 gives
        // (40, 0).
        size = new Vector2(Size.ElementAtOrDefault(0), Size.ElementAtOrDefault(1));
        locus = configRoot.Locus.GetValueOrDefault(LocusId);
        // The figure's name comes first; without one, the icon's number serves as text, so icon 12
        // gives "12" in any culture.
        Character = Sa.Length > 0 ? Sa : Icon.ToString(CultureInfo.InvariantCulture);
        // Protobuf strings are never null, so an unset type has length 0.
        if (Type.Length == 0)
            Type = "foe";
        // Only the reference is kept, so the other row may be reloaded after this one. An unknown
        // id gives null.
        dropout = configRoot.getConfig(DropoutId);
    }
}
