namespace Game.Events;

/// <summary>One of the passes, which differ only in their names and in what opens their paid tracks.</summary>
public abstract class BaseWYBZDataHandler<T> : SimpleDataHandler<WYBZConfigRoot, WYBZDataRoot, T>, IWYBZDataHandler
    where T : BaseWYBZDataHandler<T>, new()
{
    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public virtual string rewardChannel => "";

    public virtual string shopProductType => "";

    public virtual string shopProductType2 => shopProductType + "2";

    public virtual int activeObj => 0;

    public virtual int activeObj2 => 0;

    protected override void OnInit()
    {
        base.OnInit();
        WYBZUtils.dataHandlerDict[module] = this;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot.reloadEduModule(module, rewardChannel);
    }
}
