/*
 * Stamps a module name on the root and on the levels that configList holds at that moment.
 */
using Game.Data.Chapters;

namespace Game.Modes;

// TODO: trials
public sealed class TrialConfigRoot : SimpleChapterConfigRoot<TrialConfig>
{
    public string module { get; private set; } = "";

    public void setModule(string module)
    {
        this.module = module;
        foreach (var config in configList)
            config.module = module;
    }
}
