namespace Game.Events;

/// <summary>The packs beside the old trader's cart.</summary>
public sealed class WYHDPackData() : EventPackData(ShopKeys.Bare)
{
    public override string ProductType => ShopProductType.WYHD;

    public override string TeaScene => AdsScene.SCENE_WYHD_PACK;

    public override string Weekly => "本周";

    public override bool RefillsWeekly => true;
}
