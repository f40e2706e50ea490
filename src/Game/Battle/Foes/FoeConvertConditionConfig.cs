/*
 * Holds a time condition; zero or less means there is none.
 */
using Game.Core;

namespace Game.Battle.Foes;

// TODO: foes - configuration
public partial class FoeConvertConditionConfig : NSConfigObject
{
    public float time { get; protected set; }

    public bool containTime => time > 0;
}
