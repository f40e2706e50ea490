/*
 * Hands the module name to the loaded configuration and the handler itself to the data root, each
 * after the base call that provides that root.
 */
namespace Game.Modes;

/// <summary>A trial mode.</summary>
public abstract class TrialDataHandler<T> : SimpleChapterDataHandler<TrialConfigRoot, TrialDataRoot, T, TrialConfig, TrialData>
    where T : TrialDataHandler<T>, new()
{
    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot.setModule(module);
    }

    protected override void onCreateDataRoot()
    {
        base.onCreateDataRoot();
        dataRoot.dataHandler = this;
    }
}
