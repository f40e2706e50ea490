namespace Game.App;

/// <summary>The program's scenes by number.</summary>
public enum SceneName { Start, Loading, Education, Transition, Battle, Test }
