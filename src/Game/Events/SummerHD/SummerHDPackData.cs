namespace Game.Events;

/// <summary>The packs beside the bamboo boxes.</summary>
public sealed class SummerHDPackData : EventPackData
{
    public override string ProductType => ShopProductType.SummerHd;

    public override string TeaScene => AdsScene.SCENE_SUMMERHD_PACK;
}
