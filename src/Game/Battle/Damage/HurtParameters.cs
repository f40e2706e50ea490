/*
 * Keeps the types and the sources of a hit in two separate int masks, where the enum value is the
 * bit number. The add methods set a bit and leave the others, the is methods test one, and the two
 * clearing methods zero a whole mask. The bool properties read the masks at each call, so they
 * follow every change while a hit is being worked out. Derived hits build on this through the
 * virtual add methods and clear, which the constructor also calls.
 */
namespace Game.Battle;

/// <summary>The types of a hit (<see cref="UnitHurtType"/>) and its sources (<see cref="UnitHurtSource"/>).</summary>
public partial class HurtParameters : IHurtParameters
{
    /// <summary>
    /// First skills have the values 7, 10, 13 and 16, so the mask is 128 + 1024 + 8192 + 65536 =
    /// 74880.
    /// </summary>
    private const int Skill1Sources = 1 << (int)UnitHurtSource.FistSkill1 | 1 << (int)UnitHurtSource.SwordSkill1
        | 1 << (int)UnitHurtSource.BladeSkill1 | 1 << (int)UnitHurtSource.StickSkill1;

    /// <summary>
    /// One shift turns bits 7, 10, 13 and 16 into 8, 11, 14 and 17, the second skills. This holds
    /// only while each weapon's three skills have consecutive values in UnitHurtSource.
    /// </summary>
    private const int Skill2Sources = Skill1Sources << 1;
    private const int Skill3Sources = Skill1Sources << 2;

    /// <summary>
    /// Both calls are virtual, so an override runs before the derived constructor's body and must
    /// not rely on what that body sets.
    /// </summary>
    public HurtParameters(UnitHurtType type = UnitHurtType.Normal)
    {
        addHurtType(type);
        clear();
    }

    public int id { get; set; }

    /// <summary>The types as bits: bit n stands for type n.</summary>
    public int type { get; private set; }

    /// <summary>The sources as bits: bit n stands for source n.</summary>
    public int source { get; private set; }

    /// <summary>More about the source, such as the id of the book.</summary>
    public int sourceParam { get; set; }

    /// <summary>
    /// Zero until set; the clear of UnitHurtParameters makes it 1, also during construction.
    /// </summary>
    public virtual double attackRate { get; set; }

    /// <summary>
    /// Not exclusive: a normal hit that turns critical keeps this bit beside the critical one.
    /// </summary>
    public bool normal => isHurtType(UnitHurtType.Normal);

    public bool inner => isHurtType(UnitHurtType.Inner);

    public bool critical => isHurtType(UnitHurtType.Critical);

    public bool dot => isHurtType(UnitHurtType.Dot);

    public bool hitfly => isHurtType(UnitHurtType.Hitfly);

    public bool skill => isHurtType(UnitHurtType.Skill);

    public bool fistSkill => isHurtType(UnitHurtType.FistSkill);

    public bool bladeSkill => isHurtType(UnitHurtType.BladeSkill);

    public bool swordSkill => isHurtType(UnitHurtType.SwordSkill);

    public bool stickSkill => isHurtType(UnitHurtType.StickSkill);

    public bool effect => isHurtType(UnitHurtType.Effect);

    public bool charge => isHurtType(UnitHurtType.Charge);

    public bool lj => isHurtType(UnitHurtType.LJ);

    public bool normalSource => isHurtSource(UnitHurtSource.Normal);

    public bool weaponSkillSource => isHurtSource(UnitHurtSource.WeaponSkill);

    public bool fistSkill1Source => isHurtSource(UnitHurtSource.FistSkill1);

    public bool fistSkill2Source => isHurtSource(UnitHurtSource.FistSkill2);

    public bool fistSkill3Source => isHurtSource(UnitHurtSource.FistSkill3);

    public bool swordSkill1Source => isHurtSource(UnitHurtSource.SwordSkill1);

    public bool swordSkill2Source => isHurtSource(UnitHurtSource.SwordSkill2);

    public bool swordSkill3Source => isHurtSource(UnitHurtSource.SwordSkill3);

    public bool bladeSkill1Source => isHurtSource(UnitHurtSource.BladeSkill1);

    public bool bladeSkill2Source => isHurtSource(UnitHurtSource.BladeSkill2);

    public bool bladeSkill3Source => isHurtSource(UnitHurtSource.BladeSkill3);

    public bool stickSkill1Source => isHurtSource(UnitHurtSource.StickSkill1);

    public bool stickSkill2Source => isHurtSource(UnitHurtSource.StickSkill2);

    public bool stickSkill3Source => isHurtSource(UnitHurtSource.StickSkill3);

    public bool fistNormalSource => isHurtSource(UnitHurtSource.FistNormal);

    public bool bladeNormalSource => isHurtSource(UnitHurtSource.BladeNormal);

    public bool swordNormalSource => isHurtSource(UnitHurtSource.SwordNormal);

    public bool stickNormalSource => isHurtSource(UnitHurtSource.StickNormal);

    public bool sdlSource => isHurtSource(UnitHurtSource.SDL);

    /// <summary>
    /// When this is set, calRealChange skips TryDodge.
    /// </summary>
    public bool damageSource => isHurtSource(UnitHurtSource.Damage);

    public bool fgSource => isHurtSource(UnitHurtSource.FG);

    /// <summary>Whether the first skill of any weapon is a source.</summary>
    public bool skill1Source => (source & Skill1Sources) != 0;

    public bool skill2Source => (source & Skill2Sources) != 0;

    public bool skill3Source => (source & Skill3Sources) != 0;

    /// <summary>
    /// An int shift uses only the low five bits of its count, so a value of 32 would set bit 0
    /// again. Enum values must stay below 32.
    /// </summary>
    public virtual void addHurtType(UnitHurtType src) => type |= 1 << (int)src;

    public bool isHurtType(UnitHurtType src) => (type & 1 << (int)src) != 0;

    /// <summary>
    /// Leaves no type at all, not even Normal, so SetTypes adds one right after it.
    /// </summary>
    public void clearHurtType() => type = 0;

    public virtual void addHurtSource(UnitHurtSource src) => source |= 1 << (int)src;

    public bool isHurtSource(UnitHurtSource src) => (source & 1 << (int)src) != 0;

    /// <summary>
    /// clear doesn't touch the sources, so a pooled hit needs this call too before its next use.
    /// </summary>
    public void clearHurtSource() => source = 0;

    /// <summary>Resets the object for another hit of the same kind.</summary>
    public virtual void clear() { }
}
