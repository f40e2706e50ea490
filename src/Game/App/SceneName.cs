namespace Game.App;

/// <summary>The scenes that the program goes through, by their number.</summary>
public enum SceneName { Start, Loading, Education, Transition, Battle, Test }
