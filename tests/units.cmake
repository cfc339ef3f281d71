# CTest reads this when it begins, and asks the program of the unit tests (UNITS) for their names. Those of a class share a
# process, since its start takes longer than most of them. Who asks for a name (ONE_BY_ONE) has each by its own.
execute_process(COMMAND ${UNITS} --gtest_list_tests WORKING_DIRECTORY ${HOME} OUTPUT_VARIABLE lines
  COMMAND_ERROR_IS_FATAL ANY)
string(REGEX REPLACE " *#[^\n]*" "" lines "${lines}")  # values, in which anything may stand
string(REPLACE "\n" ";" lines "${lines}")
foreach(line IN LISTS lines)
  if(line MATCHES "^([^ ]+)\\.$")
    set(class ${CMAKE_MATCH_1})
    set(name ${class})
    set(filter ${class}.*)
  elseif(line MATCHES "^  ([^ ]+)$")
    set(name ${class}.${CMAKE_MATCH_1})
    set(filter ${name})
  else()
    continue()
  endif()
  if((DEFINED ENV{ONE_BY_ONE} AND filter STREQUAL name) OR NOT (DEFINED ENV{ONE_BY_ONE} OR filter STREQUAL name))
    add_test(${name} ${UNITS} --gtest_filter=${filter})
    set_tests_properties(${name} PROPERTIES WORKING_DIRECTORY ${HOME} ENVIRONMENT "${SETTINGS}" TIMEOUT 14400)
  endif()
endforeach()
