/*
 * Tells a column which buttons to create: Left gets SideButtons.Left(), anything else the right
 * ones.
 */
namespace Game.Screens;

public enum EducationSideBtnListNodeType { Left, Right }
