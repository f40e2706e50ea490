/*
 * Adapts the shared EventPackData to the forge event by giving it two key strings, a product type,
 * an advertising scene and two switches.
 */
namespace Game.Events;

/// <summary>The packs of the smith.</summary>
public sealed class XTJTrialPackData() : EventPackData(new("packsDataDic", "pc"))
{
    public override string ProductType => ShopProductType.XTJTrialPack;

    public override string TeaScene => AdsScene.SCENE_XMWC_PACK + "XTJ";

    public override bool RefillsWeekly => true;

    public override bool SinksSoldOut => true;
}
