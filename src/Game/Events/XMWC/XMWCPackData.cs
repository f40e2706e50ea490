namespace Game.Events;

/// <summary>The packs beside the plum twigs.</summary>
public sealed class XMWCPackData : EventPackData
{
    public override string ProductType => ShopProductType.XMWC;

    public override string TeaScene => AdsScene.SCENE_XMWC_PACK;
}
