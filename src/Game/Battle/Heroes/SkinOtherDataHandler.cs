using Game.Core;
using Game.Data;

namespace Game.Battle.Heroes;

/// <summary>Sounds and animations that belong to what he wears.</summary>
public sealed class SkinOtherDataHandler : SimpleConfigHandler<SkinOtherConfigRoot, SkinOtherDataHandler>
{
    public override string module => "skinOther";
}

// TODO: hero - what he wears
public sealed class SkinOtherConfigRoot : NSConfigObject;
