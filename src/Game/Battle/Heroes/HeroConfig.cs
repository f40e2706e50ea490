using Game.Core;

namespace Game.Battle.Heroes;

// TODO: hero
public partial class HeroConfig : NSConfigObject;
