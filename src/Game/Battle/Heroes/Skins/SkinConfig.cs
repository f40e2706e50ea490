using System.Globalization;

namespace Game.Battle;

partial class SkinConfig
{
    /// <summary>Serves those that have no row of their own.</summary>
    private const int Usual = 1;

    /// <summary>Other names for animations.</summary>
    public UnitAnimeConfig? anime { get; private set; }

    /// <summary>How large the hero is in it.</summary>
    public UnitOtherConfig? other { get; private set; }

    /// <summary>How he moves when he strikes.</summary>
    public MeleeConfig? melee { get; private set; }

    public BulletConfig? bullet { get; private set; }

    public SkinOtherConfig? skinOther { get; private set; }

    /// <summary>Its icon.</summary>
    public string url => "ui://EducationUI/SkinIcon" + Id.ToString(CultureInfo.InvariantCulture);

    /// <summary>Ties it to the other tables, once after reading.</summary>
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
