namespace Game.Screens;

/// <summary>The pages of the main screen; on none of them the battle is seen.</summary>
public enum EduTab { None, Trial, Talent, Tour, Training, Equipment, Store }
