using Engine;
using Game.Battle.Foes;
using Game.Data;

namespace Game.State;

/// <summary>All kinds of foes.</summary>
// TODO: foes - allies and dialogues
public partial class EducationData
{
    public FoeConfigRoot? foeConfigRoot => FoeDataHandler.Instance.configRoot;

    public FoeConfig? getFoeConfig(int foeId)
    {
        var found = foeConfigRoot?.getConfig(foeId);
        if (found == null)
            Log.Error("找不到foeId: " + foeId);
        return found;
    }
}
