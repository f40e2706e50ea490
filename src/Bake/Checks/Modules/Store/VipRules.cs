namespace Bake.Checks;

/// <summary>VIP levels and patron cards.</summary>
internal sealed class VipRules : ContentRules
{
    protected override void Check()
    {
        Link("vip.config.*.skills.*.type", "vip.skillDesc");
        Link("patron.config.*.skills.*.type", "patron.skillDesc");
        Link("patron.shopItem.*.objId", "patron.config");
        Need("patron.shopItem.*.day");
    }
}
