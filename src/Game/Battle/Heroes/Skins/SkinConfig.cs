using System.Globalization;

namespace Game.Battle;

partial class SkinConfig
{
    /// <summary>The id of the rows that are used for skins without rows of their own.</summary>
    private const int Usual = 1;

    /// <summary>Replacement names of animations.</summary>
    public UnitAnimeConfig? anime { get; private set; }

    /// <summary>The hero's size in this skin.</summary>
    public UnitOtherConfig? other { get; private set; }

    /// <summary>The hero's movement during a strike.</summary>
    public MeleeConfig? melee { get; private set; }

    public BulletConfig? bullet { get; private set; }

    public SkinOtherConfig? skinOther { get; private set; }

    /// <summary>The address of the skin's icon.</summary>
    public string url => "ui://EducationUI/SkinIcon" + Id.ToString(CultureInfo.InvariantCulture);

    /// <summary>Links the row to those of the other tables, once after reading.</summary>
    public void reload()
    {
        anime = UnitAnimeDataHandler.Instance.getHeroAnimeConfig(Id) ?? UnitAnimeDataHandler.Instance.getHeroAnimeConfig(Usual);
        other = UnitOtherDataHandler.Instance.getHeroOtherConfig(Id) ?? UnitOtherDataHandler.Instance.getHeroOtherConfig(Usual);
        var bullets = BulletDataHandler.Instance.configRoot;
        melee = bullets?.Melee.GetValueOrDefault(Attack?.Melee ?? 0);
        bullet = bullets?.getConfig(Attack?.Bullet ?? 0);
        skinOther = SkinOtherDataHandler.Instance.configRoot?.getConfig(Basic?.Effect ?? 0);
    }
}
