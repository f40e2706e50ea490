using Game.Core;

namespace Game.Battle;

// TODO: skills
public class Skill : NSObject;
