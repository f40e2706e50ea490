namespace Game.Events;

/// <summary>The packs beside the path of orchids.</summary>
public sealed class YLXXPackData : EventPackData
{
    public override string ProductType => ShopProductType.YLXX;

    public override string TeaScene => AdsScene.SCENE_YLXX_PACK;
}
